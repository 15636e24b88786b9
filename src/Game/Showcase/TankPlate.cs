/*
 * Compares the tank on the stand with all tanks of the game, in rows of a number and a bar. Build
 * makes the labels, then has Row make each row, which also leaves an action in the rows list; Show
 * sets the name and the role and runs these actions with the current tank. Health, armor and
 * damage contain the player's upgrades, but the ends of each bar's scale come from the table alone
 * and are worked out once, while building.
 */
namespace Game.Showcase;

/// <summary>Says what the tank on the stand is good for: its name, its role, and its values beside those of all others.</summary>
sealed class TankPlate : StandListener
{
    const float Width = 292, RowHeight = 31;

    /// <summary>How full the bar of the weakest tank is.</summary>
    const float Least = 0.12f;

    /// <summary>
    /// Row adds one action for each row. It keeps hold of the row's number, bar and scale, so a
    /// further row needs no change in Show.
    /// </summary>
    readonly List<Action<TankType>> rows = [];

    public required Label Name { get; init; }
    public required Icon RoleIcon { get; init; }
    public required Label Role { get; init; }
    public required Label RoleInWords { get; init; }

    public static UiObject Build(Vector2 at)
    {
        var plate = new UiObject("tank plate", Anchor.TopLeft, at, new(Width, 0))
        {
            new Panel(),
            new Column { Hugs = true, Margin = 14, Gap = 4 },
            new("name", size: new(Width - 32, 36)) { new Label("", TextStyles.Title) { Size = 27, Align = Anchor.Left, Shrinks = true }.As(out var name) },
            new("role", size: new(Width - 32, 50))
            {
                new("icon", Anchor.Left, at: new(-2, 0), size: new(46, 46)) { new Icon("tc_fighter").As(out var icon) },
                new("name", Anchor.TopLeft, at: new(52, -1), size: new(Width - 84, 24))
                {
                    new Label("", TextStyles.Name) { Align = Anchor.Left, Color = Palette.Gold }.As(out var role),
                },
                new("words", Anchor.BottomLeft, at: new(52, 3), size: new(Width - 84, 22))
                {
                    new Label("", TextStyles.Detail) { Align = Anchor.Left, Shrinks = true }.As(out var words),
                },
            },
        };
        // Made before the rows, since Row adds to its list, but put on the plate only after them,
        // so that the list is complete by then.
        var shown = new TankPlate { Name = name, RoleIcon = icon, Role = role, RoleInWords = words };
        plate.Add(shown.Row("heart", "stat_health", Tone.Green, static tank => Of(tank, TankProperty.Health), static row => row.base_hp));
        plate.Add(shown.Row("shield", "stat_armor", Tone.Blue, static tank => Of(tank, TankProperty.Armor), static row => row.base_armor));
        // The bar compares the damage of all usual hits together, while the text keeps them apart:
        // damage 40 with 2 hits counts as 80 on the bar and reads 40 × 2.
        plate.Add(shown.Row("shell", "stat_damage", Tone.Red, static tank => Of(tank, TankProperty.Damage) * RowOf(tank).usual_hits,
            static row => row.base_damage * row.usual_hits, words: DamageOf));
        // The shortest time fills the bar. The s in the format is copied as it stands, so 2.5
        // reads 2.5 s.
        plate.Add(shown.Row("clock", "stat_reload", Tone.Yellow, static tank => RowOf(tank).cd, static row => row.cd, isLessBetter: true, "0.0 s"));
        plate.Add(shown.Row("bolt", "stat_speed", Tone.Yellow, static tank => RowOf(tank).speed, static row => row.speed));
        plate.Add(shown);
        return plate;
    }

    static TankPropertiesTableData RowOf(TankType tank) => TableReader.TankPropertiesTable[(int)tank];

    /// <summary>With all that the player has made of it.</summary>
    static float Of(TankType tank, TankProperty property) => PlayerData.Singleton.IfHasTank(tank)
        ? PlayerData.Singleton.GetTankPropertyValue(tank, property, 0)
        : property switch { TankProperty.Health => RowOf(tank).base_hp, TankProperty.Armor => RowOf(tank).base_armor, _ => RowOf(tank).base_damage };

    /// <summary>Two guns hurt twice, and a beam again and again.</summary>
    static string DamageOf(TankType tank) => $"{Of(tank, TankProperty.Damage)}{(RowOf(tank).usual_hits is > 1 and var hits ? $" × {MathF.Ceiling(hits)}" : "")}";

    protected override void Show()
    {
        var tank = ShowSingleTankController.CurrentTankType;
        // The class serves three times: as the name of the icon, as the key of the role, and with
        // _words behind it as the key of the sentence.
        var role = RowOf(tank).tank_class!;
        (Name.Key, RoleIcon.Name, Role.Key, RoleInWords.Key) = ($"{tank}", role, role, $"{role}_words");
        foreach (var show in rows)
            show(tank);
    }

    UiObject Row(string icon, [TextKey] string key, Tone tone, Func<TankType, float> value, Func<TankPropertiesTableData, float> atFirst,
        bool isLessBetter = false, string format = "0", Func<TankType, string>? words = null)
    {
        var all = ShowSingleTankController.Tanks.Select(RowOf).Select(atFirst).ToArray();
        // Where less is better the ends change places, so that one formula serves both directions.
        // They must differ, as their distance is the divisor.
        var (worst, best) = isLessBetter ? (all.Max(), all.Min()) : (all.Min(), all.Max());
        var row = new UiObject(key, size: new(Width - 32, RowHeight))
        {
            new("icon", Anchor.Left, size: new(26, 26)) { new Icon(icon) },
            new("what", Anchor.TopLeft, at: new(36, 1), size: new(130, 19))
            {
                new Label { Key = key, Style = TextStyles.Detail, Align = Anchor.Left, Shrinks = true },
            },
            new("value", Anchor.TopRight, at: new(0, 1), size: new(90, 20))
            {
                new Label("", TextStyles.Name) { Size = 17, Align = Anchor.Right }.As(out var number),
            },
            new("bar", Anchor.BottomLeft, at: new(36, 1), size: new(Width - 68, 10)) { new ProgressBar { Tone = tone }.As(out var bar) },
        };
        rows.Add(tank =>
        {
            var now = value(tank);
            // The invariant culture keeps the decimal point the same whatever the settings of the
            // machine.
            number.Text = words?.Invoke(tank) ?? now.ToString(format, System.Globalization.CultureInfo.InvariantCulture);
            // With worst 100 and best 200, a value of 150 lies halfway: 0.12 + 0.88 × 0.5 = 0.56.
            // For a reload with worst 4 and best 2, a value of 3 gives (3 - 4) / (2 - 4) = 0.5,
            // and so the same bar. Upgrades can carry a value beyond the best first value, and the
            // result beyond 1.
            bar.Value = Least + (1 - Least) * (now - worst) / (best - worst);
        });
        return row;
    }
}
