using Game.Battle.Modes;

namespace Game.Workshop.Online;

/// <summary>Both teams begin in a house of bricks, and little is left of it at the end.</summary>
[Resource("Game_OL_15")]
sealed class Demolition : BuiltArena
{
    protected override BaseGamePlayMode Rules => new TeamFightMode();
}

/// <summary>The zone is an island. Some of its bridges can be shot away.</summary>
[Resource("Game_OL_16")]
sealed class Moat : BuiltArena
{
    protected override BaseGamePlayMode Rules => new OccupiedMode();
}

/// <summary>In huts of bricks lie random cubes. Who breaks one open works for all who come by.</summary>
[Resource("Game_OL_17")]
sealed class PiggyBanks : BuiltArena
{
    protected override BaseGamePlayMode Rules => new ChaosFightMode();
}

/// <summary>Three players side by side, and on the floors of a toy shop everybody who has no owner yet.</summary>
[Resource("Game_OL_18")]
sealed class AfterClosing : BuiltArena
{
    protected override BaseGamePlayMode Rules => new PVEMode();
}
