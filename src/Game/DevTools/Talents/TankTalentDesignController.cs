namespace Game.DevTools.Talents;

/// <summary>Writes the talents of all tanks that designers have placed into a file that the game can read.</summary>
sealed class TankTalentDesignController : Component
{
    public const string File = "TankTalent.txt";

    public required TankTalentDesignRoot[] designRoots { get; init; }

    public void InitNodes()
    {
        foreach (var root in designRoots)
            root.DesignNode();
    }

    /// <summary>Puts it into the folder of the game's data.</summary>
    public void WriteToTankTalentText()
    {
        InitNodes();
        var tanks = new JsonValue();
        foreach (var root in designRoots)
            tanks[$"{root.tankType}"] = root.CollectNodesData();
        STool.WriteTextFile(File, tanks.ToJson());
    }

    protected override void OnStart() => InitNodes();
}
