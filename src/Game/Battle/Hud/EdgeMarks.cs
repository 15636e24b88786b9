using Game.Combat;
using Game.Combat.Projectiles;

namespace Game.Battle.Hud;

/// <summary>
/// Who fires at the player from outside the picture, or is about to, gets a mark at its edge for a moment: one knows where to go, or where to take cover.
/// </summary>
sealed class EdgeMarks : UiComponent
{
    const float Size = 64;

    /// <summary>From the edges of the picture to the middle of a mark, in units: above and below it leaves room for the scores and the task.</summary>
    static readonly Vector2 Margin = new(46, 96);

    /// <summary>Seconds that a mark is seen, and in which it pops up.</summary>
    const float Life = 1.8f, Pop = 0.18f;

    /// <summary>Who fires farther away, in metres, does not mean him.</summary>
    const float Far = 30;

    static readonly Color Red = Color.Hex(0xFF4A2E), Rim = Color.Hex(0x2A0A0E, 0.75f);

    readonly Mark[] marks = [new(), new(), new(), new()];

    sealed class Mark
    {
        public readonly UiObject Place = new("mark", Anchor.BottomLeft with { Pivot = new(0.5f) }, size: new(Size)) { new UiGroup { Alpha = 0, IsInteractive = false }, new Sketch(Draw) };
        public BaseLifeObject? Who { get => field.Alive(); set; }
        public double Since = double.MinValue;
    }

    public static UiObject Build()
    {
        var all = new EdgeMarks();
        return new("edge marks", Anchor.Fill) { all, all.marks.Select(static mark => mark.Place) };
    }

    protected override void OnEnable() => FlyerExplosionObject.onFlyerObjectInit += Watch;
    protected override void OnDisable() => FlyerExplosionObject.onFlyerObjectInit -= Watch;

    void Watch(FlyerExplosionObject shell)
    {
        if (shell.MyDamageSource?.Find<BaseLifeObject>() is { } shooter)
            Show(shooter);
    }

    public void Show(BaseLifeObject enemy)
    {
        if (NetTankBody.Player is { } player && enemy != player && player.IsHostile(enemy)
            && Vector3.DistanceSquared(enemy.Object.Position, player.Object.Position) < Far * Far && ScreenPlace.IsOutside(enemy.Object.Position))
        {
            var mark = marks.FirstOrDefault(mark => mark.Who == enemy) ?? marks.MinBy(static mark => mark.Since)!;
            (mark.Who, mark.Since) = (enemy, Time.Now);
        }
    }

    protected override void OnLateUpdate()
    {
        foreach (var mark in marks)
        {
            var age = (float)(Time.Now - mark.Since);
            var isSeen = age < Life && mark.Who is { hp: > 0 } enemy && ScreenPlace.IsOutside(enemy.Object.Position);
            mark.Place.Get<UiGroup>().Alpha = isSeen ? 1 - Ease.Between(Life * 0.7f, Life, age) : 0;
            if (isSeen)
                Put(mark, age);
        }
    }

    /// <summary>Where the line from the middle of the picture to the enemy leaves it.</summary>
    void Put(Mark mark, float age)
    {
        var seen = Camera.Main!.ToScreen(mark.Who!.Object.Position);
        var (middle, reach) = (Screen.Size / 2, Screen.Size / 2 - Margin * (Screen.Size.Y / Rect.Height));
        var way = (new Vector2(seen.X, seen.Y) - middle) * MathF.Sign(seen.Z);
        var share = Math.Max(MathF.Abs(way.X) / reach.X, MathF.Abs(way.Y) / reach.Y);
        mark.Place.Position = new(middle + way / share, 0);
        mark.Place.LocalRotation = Space.Turn(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
        mark.Place.LocalScale = new(1 + 0.8f * (1 - Ease.Spring(Math.Min(1, age / Pop))));
    }

    /// <summary>A shell that comes from there: it points to the right.</summary>
    static void Draw(Brush brush, Area area)
    {
        foreach (var (grown, color) in new[] { (4f, Rim), (0, Red) })
        {
            var (tip, back, half) = (area.Centre + new Vector2(24 + grown, 0), area.Centre.X - 4 - grown, 22 + grown * 1.5f);
            brush.Quad(tip, new(back, area.Centre.Y + half), new(back + 12, area.Centre.Y), new(back, area.Centre.Y - half), color);
        }
        brush.Line(area.Centre - new Vector2(18, 0), area.Centre - new Vector2(12, 0), 7, Red);
    }
}
