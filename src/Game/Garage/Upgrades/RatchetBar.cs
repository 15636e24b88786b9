namespace Game.Garage.Upgrades;

/// <summary>The steps of a property at this level of the tank. A new one snaps on like the tooth of a ratchet, and shines for a moment.</summary>
sealed class RatchetBar : Graphic
{
    const float Gap = 4, Overshoot = 5, Shine = 0.5f;

    Spring snap = new(520, 17);
    float shine;

    public int Steps { get; private set; }

    /// <param name="snaps">Whether the player sees the last step come.</param>
    public void Show(int steps, bool snaps)
    {
        Steps = steps;
        if (!snaps)
            return;
        snap.Jump(1);
        shine = Shine;
    }

    protected override void OnUpdate()
    {
        snap.Follow(0, Time.RealDelta);
        shine = MathF.Max(0, shine - Time.RealDelta);
    }

    protected override void Paint(Brush brush)
    {
        var area = Rect.Area;
        var step = (area.Size.X + Gap) / Config.MaxTankPropertyLevel;
        for (var i = 0; i < Config.MaxTankPropertyLevel; i++)
        {
            var tooth = new Area(area.Min + new Vector2(i * step, 0), new(area.Min.X + (i + 1) * step - Gap, area.Max.Y));
            brush.Box(tooth, Looks.Well, 5);
            if (i >= Steps)
                continue;
            var isNew = i == Steps - 1;
            var face = tooth.Grow(isNew ? snap.Value * Overshoot - 2 : -2);
            brush.Box(face, Tone.Green.Bar, 4);
            if (isNew && shine > 0)
                brush.Box(face, Looks.Ready, 4);
        }
    }
}
