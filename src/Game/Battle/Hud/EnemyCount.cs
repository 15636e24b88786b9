/*
 * Polls GameOverDetector in each update and mirrors it in a sign at the upper right, so nobody has
 * to report a loss here. Build hands the parts to the component, OnCreate hides sign and cube, and
 * OnUpdate shows them as the static count and the cube flag demand. Count runs only when the
 * number has changed; a drop stamps lastLoss, from which OnUpdate derives the jump and the skull.
 */
using Game.Battle.Levels;

namespace Game.Battle.Hud;

/// <summary>Shows in a level how many enemies are left. The hidden cube joins them once it is found. It is small: enemies come from behind it.</summary>
sealed class EnemyCount : VComponent
{
    const float Height = 40;

    /// <summary>Seconds that the sign jumps, and shows a skull, when a tank has gone.</summary>
    const float Jump = 0.45f;

    static readonly BoxLook Over = Looks.Well with { BorderWidth = 0 };

    int left;
    double lastLoss = double.MinValue;

    public required UiObject Sign { get; init; }
    public required Box Ground { get; init; }
    public required Icon Icon { get; init; }
    public required Label Number { get; init; }
    public required UiObject Cube { get; init; }

    public static UiObject Build() => new("enemies", Anchor.TopRight, at: new(-16, -16), size: new(0, Height))
    {
        new Row { Hugs = true, Gap = 8 },
        new("cube", out var cube, size: new(Height + 4))
        {
            new Icon("cube"),
            new VScale { playOnAwake = true, from = new(2.5f), duration = 0.4f, animationCurve = Ease.Spring },
        },
        new("left", out var sign, size: new(82, Height))
        {
            new Box(Tone.Red.Chip, 12).As(out var ground),
            new("icon", Anchor.Left, at: new(6, 0), size: new(Height - 6)) { new Icon("tank").As(out var icon) },
            new("number", Anchor.Right, at: new(-4, 0), size: new(38, Height)) { new Label("", TextStyles.Title) { Size = 24 }.As(out var number) },
        },
        new EnemyCount { Sign = sign, Ground = ground, Icon = icon, Number = number, Cube = cube },
    };

    protected override void OnCreate()
    {
        Sign.SetActive(false);
        Cube.SetActive(false);
    }

    protected override void OnUpdate()
    {
        if (GameOverDetector.Instance is not { } referee)
            return;
        Sign.SetActive(GameOverDetector.enemyTanksCount > 0);
        Cube.SetActive(CubeBonus.gotCubeBonus);
        if (referee.EnemiesLeft != left)
            Count(referee.EnemiesLeft);
        // Runs from 0 to 1 within the jump and then stays at 1, as it also does before the first
        // loss, because lastLoss begins at double.MinValue. Halfway, after 0.225 seconds, the sine
        // is 1 and the sign 1.35 times as large; at 1 it has its usual size again.
        var age = Math.Min(1, (float)(Time.RealNow - lastLoss) / Jump);
        Sign.LocalScale = new(1 + 0.35f * MathF.Sin(age * MathF.PI));
        Icon.Name = age < 1 || left == 0 ? "skull" : "tank";
    }

    void Count(int now)
    {
        // A rise, such as the first count from 0 to 5, is no loss and must not start the jump.
        if (now < left)
            lastLoss = Time.RealNow;
        left = now;
        Number.Text = Numerals.Of(now);
        Ground.Look = now > 0 ? Tone.Red.Chip : Over;
    }
}
