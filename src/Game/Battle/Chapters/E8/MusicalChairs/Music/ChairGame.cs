using Game.Ai;
using Game.Ai.Navigation;
using Game.Battle.Levels;
using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E8.Music;

/// <summary>
/// While the music plays, all fight. When it stops nobody can be hurt, and everybody wants a chair; there is one too few. Who has none is out. The player only gets a knock.
/// </summary>
sealed class ChairGame : VComponent
{
    /// <summary>Seconds: of the first music, of all others, and until everybody has to sit.</summary>
    const float First = 4, Shortest = 7, Longest = 10, Rush = 6;

    /// <summary>Seconds for which the others still run about when no chair is left.</summary>
    const float Relief = 1.2f;

    /// <summary>Metres per second: how much faster they drive then, and how hard one is thrown up.</summary>
    const float Haste = 0.8f, Kick = 16;

    /// <summary>What it costs the player, and seconds for which the others are in the air.</summary>
    const int Knock = 750;
    const float Flight = 0.6f;

    /// <summary>How much of the light is left when it is quiet.</summary>
    const float Dimmed = 0.45f;

    readonly List<Vector3> way = [];
    readonly List<IDisposable> idle = [];
    float left = First, light = 1, sun, sky;

    /// <summary>The last ones are taken away first.</summary>
    public required List<Chair> Chairs { get; init; }

    public required RecordPlayer Music { get; init; }

    public bool IsQuiet => !Music.IsPlaying;

    protected override void OnStart()
    {
        (sun, sky) = (Daylight.Current.SunStrength, Daylight.Current.SkyStrength);
        foreach (var guest in Scene.FindAll<BTTankController>())
            guest.Courtesy = First; // they listen
    }

    protected override void OnUpdate()
    {
        light += ((IsQuiet ? Dimmed : 1) - light) * Math.Min(1, 6 * Time.Delta);
        (Daylight.Current.SunStrength, Daylight.Current.SkyStrength) = (sun * light, sky * light);
    }

    protected override void OnFixedUpdate()
    {
        if (NetGameController.instance is not { state: GameState.InGame })
            return;
        left -= Time.Step;
        if (IsQuiet && left > 0)
            Scramble([.. Foes.Alive]);
        else if (IsQuiet)
            GoOn([.. Foes.Alive]);
        else if (GameOverDetector.Instance!.EnemiesLeft is var enemies && Chairs.Count > Math.Max(1, enemies))
        {
            Chairs[^1].Leave();
            Chairs.RemoveAt(Chairs.Count - 1);
        }
        else if (left < 0 && enemies > 0)
            BreakOff([.. Foes.Alive]);
    }

    void BreakOff(NetTankBody[] foes)
    {
        (Music.IsPlaying, left) = (false, Rush);
        foreach (var chair in Chairs)
            chair.IsWanted = true;
        NetTankBody.Player?.SerAPI_InvincibleDuration(Rush);
        foreach (var foe in foes)
        {
            idle.Add(foe.Object.Get<BTTankController>().Hold());
            foe.SerAPI_InvincibleDuration(Rush);
            foe.BuffSpeed.BaseV += Haste;
            Notice.Over(foe);
        }
    }

    void Scramble(NetTankBody[] foes)
    {
        foreach (var chair in Chairs)
            if (chair.Sitter == null && foes.Append(NetTankBody.Player).OfType<NetTankBody>().Where(who => !IsSeated(who) && chair.IsReached(who))
                .MinBy(who => Vector3.Distance(who.Object.Position, chair.Place)) is { } first)
                chair.Seat(first);
        foreach (var chair in Chairs)
            if (chair.Sitter is NetTankBody foe && foe != NetTankBody.Player)
                Drive(foe, chair.Place); // he makes himself comfortable
        var free = Chairs.Where(static chair => chair.Sitter == null).ToList();
        if (free.Count == 0)
            left = Math.Min(left, Relief);
        foreach (var foe in foes.Where(foe => !IsSeated(foe)).OrderBy(foe => free.Select(chair => Vector3.Distance(chair.Place, foe.Object.Position)).DefaultIfEmpty().Min()))
            if (free.MinBy(chair => Vector3.Distance(chair.Place, foe.Object.Position)) is { } next)
            {
                free.Remove(next);
                Drive(foe, next.Place);
            }
            else
                RunRound(foe);
    }

    void Drive(NetTankBody foe, Vector3 to)
    {
        const float Reached = 0.5f;
        var here = foe.Object.Position;
        if (NavGround.instance!.FindPath(here, to, way) && way.FindIndex(corner => Vector3.Distance(corner, here) > Reached) is >= 0 and var next)
            foe.ApplyMoveTowards((way[next] - here).XZ_To_Vector2(), 1);
    }

    /// <summary>There is none left for him, and he does not believe it.</summary>
    void RunRound(NetTankBody foe)
    {
        const float Wide = 3;
        var chair = Chairs.MinBy(chair => Vector3.Distance(chair.Place, foe.Object.Position))!;
        var aside = (foe.Object.Position - chair.Place) with { Y = 0 };
        var along = Vector3.Cross(Vector3.UnitY, aside).Normalised() + aside.Normalised() * Math.Clamp(Wide - aside.Length(), -1, 1);
        foe.ApplyMoveTowards(along.XZ_To_Vector2(), 1);
    }

    void GoOn(NetTankBody[] foes)
    {
        (Music.IsPlaying, left) = (true, Chance.Between(Shortest, Longest));
        foreach (var foe in foes)
        {
            foe.BuffSpeed.BaseV -= Haste;
            foe.SerAPI_InvincibleDuration(0);
            if (IsSeated(foe))
                continue;
            foe.Object.Get<BTTankController>().Hold(); // for good
            Throw(foe);
            After(Flight, () => Foes.Hurt(foe, foe.hp, isFatal: true));
        }
        foreach (var hold in idle)
            hold.Dispose();
        idle.Clear();
        if (NetTankBody.Player is { } player)
        {
            player.SerAPI_InvincibleDuration(0);
            if (!IsSeated(player) && foes.Length > 0)
            {
                Throw(player);
                player.SerAPI_ApplyDamage(new() { isRealDamage = true, damage = Knock }, Object);
            }
        }
        foreach (var chair in Chairs)
            chair.GetUp();
    }

    bool IsSeated(NetTankBody who) => Chairs.Any(chair => chair.Sitter == who);

    static void Throw(NetTankBody who)
    {
        who.AddAbsoluteVelocity(new(0, Kick, 0));
        HouseSounds.Boing.PlayAt(who.Object.Position);
    }
}
