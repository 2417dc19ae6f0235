/*
 * Holds the shared palette: color strings turn into Tone values when the fields are set, while
 * Shine is computed on every read.
 */
using Baker.Art.Core;
using SkiaSharp;

namespace Baker.Art.Interface;

/// <summary>The few colors that all item pictures share.</summary>
static class Hues
{
    public static readonly Tone Gold = "#FFC63F", Steel = "#C9D6EA", Wood = "#B5764A", Leather = "#9A5B45", White = "#FFF7EA", Red = "#F2574F",
        Blue = "#4BA8F0", Green = "#6CCB5A", Purple = "#A56CF0", Pink = "#FF8FB0", Dark = "#51437A";
    public static SKColor Shine => SKColors.White.Fade(0.85f);
}
