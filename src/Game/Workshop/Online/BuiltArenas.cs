using Game.Battle.Modes;
using Game.Workshop.Online.Landmarks;

namespace Game.Workshop.Online;

/// <summary>Both teams begin in a house of bricks, and little is left of it at the end.</summary>
[Resource("Game_OL_15")]
sealed class Demolition : BuiltArena
{
    protected override BaseGamePlayMode Rules => new TeamFightMode();

    protected override IEnumerable<SceneObject> Landmarks(XZPos bound) => [Landmark.Place("Arenas/WreckingBall", bound, 5, 3.4f, turn: 180), Landmark.Place("Arenas/WreckingBall", bound, 12, 7.6f)];
}

/// <summary>The zone is an island. Some of its bridges can be shot away.</summary>
[Resource("Game_OL_16")]
sealed class Moat : BuiltArena
{
    protected override BaseGamePlayMode Rules => new OccupiedMode();

    protected override IEnumerable<SceneObject> Landmarks(XZPos bound) => [Landmark.Place("Arenas/MoatMonster", bound, 9.4f, 3, turn: 180), Landmark.Place("Arenas/MoatMonster", bound, 6.6f, 9)];
}

/// <summary>In huts of bricks lie random cubes. Who breaks one open works for all who come by.</summary>
[Resource("Game_OL_17")]
sealed class PiggyBanks : BuiltArena
{
    protected override BaseGamePlayMode Rules => new ChaosFightMode();

    protected override IEnumerable<SceneObject> Landmarks(XZPos bound) =>
    [
        Landmark.Place("Arenas/PiggyBank/Large", bound, 6.5f, 6.5f, turn: 155),
        Landmark.Place("Arenas/PiggyBank/Small", bound, 0.1f, 3, turn: 140), // one begins anywhere, and finds one of them
        Landmark.Place("Arenas/PiggyBank/Small", bound, 12.9f, 3, turn: 210),
        Landmark.Place("Arenas/PiggyBank/Small", bound, 0.1f, 10, turn: 160),
        Landmark.Place("Arenas/PiggyBank/Small", bound, 12.9f, 10, turn: 200),
    ];
}

/// <summary>Three players side by side, and on the floors of a toy shop everybody who has no owner yet.</summary>
[Resource("Game_OL_18")]
sealed class AfterClosing : BuiltArena
{
    protected override BaseGamePlayMode Rules => new PVEMode();

    protected override IEnumerable<SceneObject> Landmarks(XZPos bound) => [Landmark.Place("Arenas/SleepingBear", bound, 9.5f, 3, turn: 180)];
}
