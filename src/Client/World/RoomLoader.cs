namespace ZovGame;

/// <summary>The room: it holds the map, and a layer each for the creatures and for what is written above them.</summary>
[Template("Prefabs/Room")]
public sealed class RoomLoader : Component
{
    public required Node unitsobjlayer, unitsuilayer;

    protected override Node Tree() => new("Room", this, unitsobjlayer = new("unitsobjlayer"), unitsuilayer = new("unitsuilayer"));
}
