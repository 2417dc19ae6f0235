namespace ZovGame;

/// <summary>The widgets of a strip without any behaviour. Neither template uses it.</summary>
public sealed class EverydayGoldHero : Component
{
    public Slider? Slider;
    public Button? WatchAdBtn, GetPHeroBtn, GetGHeroBtn;

    public void Init() { }
}
