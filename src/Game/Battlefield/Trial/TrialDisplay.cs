/*
 * Feeds the widgets of the HUD from the player's tank in each frame: health, reload ring, sight,
 * thumb stick and key hints. Counters for shots, hits and wrecks change only through events, two
 * of which are static and come from any board or tank. All subscriptions are therefore paired in
 * OnEnable and OnDisable.
 */
using Game.Battlefield.Props;
using Game.Framework.Music;

namespace Game.Battlefield.Trial;

/// <summary>Keeps the interface of the proving ground up to date.</summary>
public sealed class TrialDisplay : Component
{
    /// <summary>Metres that one has to drive, and shots to fire, until the keys are known.</summary>
    const float LessonLength = 30, LessonShots = 4;

    static readonly Color Ready = Color.White, Loading = Palette.Gold;

    float driven;
    int shots, hitCount, wreckCount;

    public required Player Player { get; init; }
    public required Health Health { get; init; }
    public required Turret Turret { get; init; }
    public required ProgressBar Bar { get; init; }
    public required Pill Hits { get; init; }
    public required Pill Wrecks { get; init; }
    public required Box Reload { get; init; }

    /// <summary>For fingers: it goes as soon as somebody steers by keys, and comes back for a finger.</summary>
    public required UiGroup Stick { get; init; }

    public required UiGroup Hints { get; init; }

    protected override void OnEnable()
    {
        TargetBoard.Fell += CountHit;
        TankFate.Fell += CountWreck;
        Turret.Fired += CountShot;
    }

    protected override void OnDisable()
    {
        TargetBoard.Fell -= CountHit;
        TankFate.Fell -= CountWreck;
        Turret.Fired -= CountShot;
    }

    protected override void OnStart() => Jukebox.Play(Songs.TinSoldiers);

    protected override void OnUpdate()
    {
        Bar.Value = Health.Share;
        Bar.Tone = Health.Share > 0.35f ? Tone.Green : Tone.Red;
        Reload.FillAmount = Turret.Loaded;
        Reload.Color = Turret.Loaded == 1 ? Ready : Loading;
        var sight = (UiObject)Reload.Object.Parent!;
        // Pointer pixels are divided into canvas units. Without a pointer the sight goes to -100
        // on both axes, outside the lower left corner where it is anchored.
        sight.Shift = (Devices.Pointer == default ? new(-100) : Devices.Pointer) / sight.Canvas!.PixelsPerUnit;

        // The absolute value lets reversing count as driving too.
        driven += Math.Abs(Player.Object.Get<Chassis>().Speed) * Time.Delta;
        var isThumb = Steering.Thumb != default;
        // Steering without the thumb means keys. When nothing steers and no finger touches,
        // neither branch runs and the stick stays as it is.
        if (!isThumb && Steering.Stick != default)
            Fade(Stick, 0);
        else if (isThumb || IsTouched())
            Fade(Stick, 1);
        // Both totals only grow, so hints that have faded do not return.
        if (driven > LessonLength && shots >= LessonShots)
            Fade(Hints, 0);
    }

    static bool IsTouched()
    {
        foreach (var touch in Devices.Touches)
            if (touch.Finger > 0)
                return true;
        return false;
    }

    /// <summary>
    /// Moves at most 2.5 a second, so a whole fade takes 0.4 seconds, and the clamp lands on the
    /// goal without passing it. Real time keeps it going while the game is paused.
    /// </summary>
    static void Fade(UiGroup group, float to) => group.Alpha += Math.Clamp(to - group.Alpha, -2.5f * Time.RealDelta, 2.5f * Time.RealDelta);

    void CountShot(Vector3 direction) => shots++;

    void CountHit(TargetBoard board)
    {
        Hits.Text = $"{++hitCount}";
        // Plays only if every board is down at this moment; one that has risen again spoils it.
        if (Scene.FindAll<TargetBoard>().TrueForAll(static board => board.IsDown)) // they do not lie for long
            Stings.LevelUp.Play();
    }

    void CountWreck(TankFate fate)
    {
        // The player's own death raises the same event and must not count as a wreck.
        if (fate.Driver != Player)
            Wrecks.Text = $"{++wreckCount}";
    }
}
