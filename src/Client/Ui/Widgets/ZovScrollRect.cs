/// <summary>A scroll view that tells when a drag begins.</summary>
public class ZovScrollRect : Scroll
{
    public Action? onBeginDragCall { get; set; }

    public override void BeginDrag(Pointer pointer)
    {
        base.BeginDrag(pointer);
        onBeginDragCall?.Invoke();
    }
}
