/*
 * Calls the native HarfBuzz library to build a smaller font for a list of code points. Of wraps
 * the font in a blob and a face, fills a request, gets a cut face and copies its bytes into a
 * managed array. Handles from the raw imports are bare numbers that no garbage collector frees,
 * hence the destroy calls.
 */
using System.Runtime.InteropServices;
using HarfBuzzSharp;

namespace Baker.Fonts;

/// <summary>Cuts a font down to some characters. The shaping library can do it, but its wrapper does not say so.</summary>
static class Subset
{
    const string Library = "libHarfBuzzSharp";
    const uint NoHinting = 1;

    public static byte[] Of(byte[] font, IEnumerable<int> characters)
    {
        // Native code reads the array in place, so it must not move; the blob frees the pin when
        // it is released.
        var pinned = GCHandle.Alloc(font, GCHandleType.Pinned);
        using var blob = new Blob(pinned.AddrOfPinnedObject(), font.Length, MemoryMode.ReadOnly, pinned.Free);
        using var face = new Face(blob, 0);
        nint wish = hb_subset_input_create_or_fail();
        hb_subset_input_set_flags(wish, NoHinting);
        // The target is a set, so order and repeats, such as FontBaker's overlapping ranges, do
        // not matter.
        foreach (int character in characters) hb_set_add(hb_subset_input_unicode_set(wish), character);
        nint cut = hb_subset_or_fail(face.Handle, wish);
        hb_subset_input_destroy(wish);
        if (cut == 0) throw new InvalidDataException("The font could not be cut down.");

        // The pointer leads into the blob's own memory, so the bytes are copied out before the
        // blob is destroyed.
        nint file = hb_face_reference_blob(cut), start = hb_blob_get_data(file, out int length);
        var bytes = new byte[length];
        Marshal.Copy(start, bytes, 0, length);
        hb_blob_destroy(file);
        hb_face_destroy(cut);
        return bytes;
    }

    [DllImport(Library)] static extern nint hb_subset_input_create_or_fail();
    [DllImport(Library)] static extern void hb_subset_input_set_flags(nint input, uint flags);
    [DllImport(Library)] static extern nint hb_subset_input_unicode_set(nint input);
    [DllImport(Library)] static extern void hb_subset_input_destroy(nint input);
    [DllImport(Library)] static extern void hb_set_add(nint set, int character);
    [DllImport(Library)] static extern nint hb_subset_or_fail(nint face, nint input);
    [DllImport(Library)] static extern nint hb_face_reference_blob(nint face);
    [DllImport(Library)] static extern void hb_face_destroy(nint face);
    [DllImport(Library)] static extern nint hb_blob_get_data(nint blob, out int length);
    [DllImport(Library)] static extern void hb_blob_destroy(nint blob);
}
