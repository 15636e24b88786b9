namespace Game.Tanks.E11;

/// <summary>The drums that a player can choose for the E11: with the second, the last shell of each round is a heavy one.</summary>
[Resource("TankComponent/11000"), Resource("TankComponent/11001")]
sealed class DrumTemplate : Template
{
    protected override SceneObject Build(string name)
    {
        var isHeavy = name == "11001";
        var drum = new SceneObject(name) { new BaseE11Cpnt { enableHeavyShellRound = isHeavy } };
        if (isHeavy)
            drum.Add(Model.Of<HeavyRoundModel>().Stand());
        return drum;
    }
}
