// The campfire draws its heroes itself, so nobody stands on these stages.

namespace ZovGame;

/// <summary>A stage out of sight with four places for heroes, whose camera draws them into a picture for a window.</summary>
public sealed class RenderHeroModule : Module<RenderHeroModule>
{
    public const int Places = 4;
    public const float CameraSize = 0.7f, CameraDistance = 10;

    readonly List<Node> heroPos = [];

    public PictureCamera? renderCamera { get; private set; }
    public RenderTexture? renderTex { get; private set; }
    public RenderTexture? renderTexResonance { get; private set; }
    /// <summary>
    /// Made at the first reading and then kept, so the places can hang on it without a separate
    /// step before them.
    /// </summary>
    public Node HeroParent => field ??= new(nameof(HeroParent)) { Parent = Node };

    public override void Init()
    {
        Node.Add<Backstage>();
        InitHeroDisplayPos();
        InitRenderCamera(CameraSize);
    }

    protected override void WhenDestroyed()
    {
        renderTex?.Dispose();
        renderTexResonance?.Dispose();
    }

    /// <summary>
    /// Camera and view range use the same distance: it stands at z = -10 and its Far is 10, so the
    /// parent's plane z = 0 lies just at the end of the range. Moving one without the other shifts
    /// what is seen.
    /// </summary>
    public static PictureCamera MakeCamera(string name, Node parent)
    {
        var camera = new PictureCamera { Shows = Layers.Creature, Size = CameraSize, Far = CameraDistance };
        new Node(name, camera) { Position = new(0, 0, -CameraDistance) }.Parent = parent;
        return camera;
    }

    /// <summary>
    /// Each call adds four more places and removes none. After a second one SetHeroPos would want
    /// eight positions.
    /// </summary>
    public void InitHeroDisplayPos()
    {
        for (int place = 0; place < Places; place++) heroPos.Add(new("HeroPos") { Parent = HeroParent });
    }

    /// <summary>
    /// Only the first call makes the camera; later ones just change its size.
    /// </summary>
    public void InitRenderCamera(float size) => (renderCamera ??= MakeCamera("RenderCamera", Node)).Size = size;

    /// <summary>Too few positions change nothing; those beyond the places are left over.</summary>
    public void SetHeroPos(List<Vector3> posList)
    {
        if (posList.Count < heroPos.Count) return;
        foreach (var (place, position) in heroPos.Zip(posList)) place.Position = position;
    }

    /// <summary>Up to the first empty place.</summary>
    public void ClearHeros()
    {
        // With figures on places 0 and 2, only place 0 is emptied, so places should be filled from
        // 0 on without gaps. The inner loop reads the first child anew each time and ends only
        // because a destroyed figure leaves Children.
        foreach (var place in heroPos.TakeWhile(place => place.Children.Count > 0))
            while (place.Children is [var figure, ..]) figure.Destroy();
    }

    /// <summary>
    /// The index runs from 0 to 3, and any other throws. A figure already on the place stays there,
    /// so ClearHeros comes first when heroes are replaced.
    /// </summary>
    public void AddHero(RealHeroData rhData, int index)
    {
        var figure = ObjTools.CreateFromTemplate(heroPos[index], CreatureData.Get(rhData.c).PrefabPath)!;
        // A figure without a box or an Animator is accepted as it is.
        figure.Find("box")?.Active = false;
        figure.Position = Vector3.Zero;
        figure.Get<Animator>()?.Play("idle");
    }

    /// <param name="depth">Has no effect: figures are drawn in their order, without a depth buffer.</param>
    public void InitRenderTex(int width, int height, int depth)
    {
        // The texture is made once; a later call with another size resizes the same object instead
        // of making a second one.
        renderTex ??= new(width, height);
        (renderTex.Width, renderTex.Height) = (width, height);
        RenderInto(renderTex);
    }

    /// <summary>An existing texture keeps its size.</summary>
    public void InitRenderTexResonance(int width, int height, int depth) => RenderInto(renderTexResonance ??= new(width, height));

    /// <summary>
    /// Before InitRenderTexResonance has run there is no texture, and only the smoothing changes.
    /// </summary>
    public void SetRenderTexToRawImgResonance(RawImage rawImage)
    {
        rawImage.Smooth = false;
        renderTexResonance?.ShowOn(rawImage);
    }

    /// <summary>
    /// Both textures share the one camera, which stays aimed at whichever was asked for last. It
    /// must exist by now, which Init sees to.
    /// </summary>
    void RenderInto(RenderTexture texture)
    {
        renderCamera!.Target = texture;
        renderCamera.Render();
    }
}

/// <summary>Keeps stages out of sight by key, each with its places and its camera. It puts nobody on them and draws nothing.</summary>
public sealed class RenderHeroNewModule : Module<RenderHeroNewModule>
{
    public const string RESONANCE = "Resonance";
    public const float CAMERA_SIZE = RenderHeroModule.CameraSize;

    /// <summary>
    /// The three dictionaries share their keys, but each entry is made only when its own getter is
    /// first asked for it.
    /// </summary>
    readonly Dictionary<string, PictureCamera> renderCameras = [];
    readonly Dictionary<string, Node> heroParents = [];
    readonly Dictionary<string, List<Node>> heroPosDict = [];

    public Node RootParent => field ??= new(nameof(RootParent)) { Parent = Node };
    public Node RootCamera => field ??= new(nameof(RootCamera)) { Parent = Node };

    public override void Init()
    {
        Node.Add<Backstage>();
        InitResonanceHeroDisplayPos();
        InitRenderCamera();
    }

    public Node GetHeroParentByKey(string key) =>
        heroParents.GetValueOrDefault(key) ?? (heroParents[key] = new(key + "HeroParent") { Parent = RootParent });

    /// <summary>
    /// Hands out the kept list itself, empty for a new key, so that what a caller adds stays;
    /// InitResonanceHeroDisplayPos fills it that way.
    /// </summary>
    public List<Node> GetHeroPosListByKey(string key) => heroPosDict.GetValueOrDefault(key) ?? (heroPosDict[key] = []);

    public PictureCamera GetCameraByKey(string key) =>
        renderCameras.GetValueOrDefault(key) ?? (renderCameras[key] = RenderHeroModule.MakeCamera(key + "Camera", RootCamera));

    /// <summary>
    /// The first pass makes the parent and the next three find it again, so all four places hang
    /// under one node.
    /// </summary>
    public void InitResonanceHeroDisplayPos()
    {
        for (int place = 0; place < RenderHeroModule.Places; place++)
            GetHeroPosListByKey(RESONANCE).Add(new("CrystalSacrifice") { Parent = GetHeroParentByKey(RESONANCE) });
    }

    /// <summary>
    /// Makes no camera: one appears when GetCameraByKey first meets its key.
    /// </summary>
    public void InitRenderCamera() { }
    public void SetHeroPos(List<Vector3> posList) { }
    public void ClearHeros() { }
    public void AddHero(RealHeroData rhData, int index) { }
    public void InitRenderTex(int width, int height, int depth) { }
    public void InitRenderTexResonance(int width, int height, int depth) { }
    public void SetRenderTexToRawImgResonance(RawImage rawImage) { }
}
