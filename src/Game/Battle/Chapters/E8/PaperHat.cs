namespace Game.Battle.Chapters.E8;

/// <summary>Whoever has been invited wears one.</summary>
sealed class PaperHat : VComponent
{
    /// <summary>Each has a colour of its own.</summary>
    public int Number { get; init; }

    protected override void OnStart() =>
        Object.FindPart("turret")?.Add(new SceneObject("hat", at: new(0, 0.42f, -0.2f), turn: new(-10, 0, Number % 2 == 0 ? 9 : -9))
        {
            new PaperHatModel(Number).Stand(),
        });
}
