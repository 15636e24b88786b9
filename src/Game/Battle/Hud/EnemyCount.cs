using Game.Battle.Levels;

namespace Game.Battle.Hud;

/// <summary>Shows in a level how many enemies there are, and strikes them off one by one. The hidden cube joins them once it is found.</summary>
sealed class EnemyCount : VComponent
{
    const float Size = 38;

    /// <summary>Seconds that a mark jumps when its tank has gone.</summary>
    const float Jump = 0.45f;

    static readonly BoxLook Gone = Looks.Well with { BorderWidth = 0 };

    readonly List<(UiObject Place, Box Ground, Icon Icon)> marks = [];
    UiObject? cube;
    int left;
    double lastLoss;

    UiObject Row => (UiObject)Object;

    public static UiObject Build() =>
        new("enemies", Anchor.TopRight, at: new(-16, -16), size: new(0, Size)) { new Row { Hugs = true, Gap = 6 }, new EnemyCount() };

    protected override void OnUpdate()
    {
        if (GameOverDetector.Instance is not { } referee)
            return;
        while (marks.Count < GameOverDetector.enemyTanksCount)
            Add();
        if (referee.EnemiesLeft != left)
            Count(referee.EnemiesLeft);
        if (cube == null && CubeBonus.gotCubeBonus)
            Row.Add(new UiObject("cube", out cube, size: new(Size + 6))
            {
                new Icon("cube"),
                new VScale { playOnAwake = true, from = new(2.5f), duration = 0.4f, animationCurve = Ease.Spring },
            }).SiblingIndex = 0;
        Move();
    }

    void Add()
    {
        var (ground, icon) = (new Box(Tone.Red.Chip, 11), new Icon("tank"));
        var place = Row.Add(new UiObject("enemy", size: new(Size)) { ground, new("icon", size: new(Size - 6)) { icon } });
        marks.Add((place, ground, icon));
        left++;
    }

    void Count(int now)
    {
        if (now < left)
            lastLoss = Time.RealNow;
        left = now;
        for (var i = 0; i < marks.Count; i++)
        {
            marks[i].Place.LocalScale = Vector3.One; // several may go at once
            (marks[i].Ground.Look, marks[i].Icon.Name) = i < marks.Count - now ? (Gone, "skull") : (Tone.Red.Chip, "tank");
        }
    }

    /// <summary>The one that was struck off last.</summary>
    void Move()
    {
        var last = marks.Count - left - 1;
        if (last < 0)
            return;
        var part = Math.Min(1, (float)(Time.RealNow - lastLoss) / Jump);
        marks[last].Place.LocalScale = new(1 + 0.7f * MathF.Sin(part * MathF.PI));
    }
}
