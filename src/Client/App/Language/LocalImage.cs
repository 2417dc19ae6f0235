namespace ZovFramework;

/// <summary>Gives an image the picture of the player's language: the text of its key is the picture's path.</summary>
public sealed class LocalImage : Component
{
    public required Image image;
    public required string filepathkey;

    protected override void WhenCreated()
    {
        image.Sprite = CacheModule.Instance.LoadResources<Sprite>(LocalModule.Local(filepathkey));
        image.TakeNativeSize();
    }
}
