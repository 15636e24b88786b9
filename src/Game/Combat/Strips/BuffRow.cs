/*
 * Keeps a row of small icons, four for immunities and as many for buffs as were ever needed at
 * once. OnCreate adds the immunities first, switched off, so they stand before the buffs that Show
 * appends later. From then on icons are only switched on and off, by way of the box around them.
 */
using Game.Combat.Buffs;

namespace Game.Combat.Strips;

/// <summary>What helps and hampers a life object now, and before that what a tank is immune to.</summary>
public sealed class BuffRow : UiComponent
{
    const float IconSize = 24, ImmunitySize = 16;

    /// <summary>
    /// Immune is more than a tint: AddImmunity compares with it to choose the bright ground.
    /// </summary>
    static readonly Color Immune = Color.Hex(0x430063), Counters = new(0, 1, 0);
    static readonly BoxLook Ground = new() { Top = Color.Hex(0x0A0E22, 0.72f) }, Bright = new() { Top = Color.Hex(0xE6DCFF) };

    /// <summary>
    /// Grows but never shrinks; the icon at an index shows the buff at the same index.
    /// </summary>
    readonly List<Icon> buffImages = [];
    SceneObject immunitySpeed = null!, immunityRotate = null!, immunityControl = null!, immunityCounter = null!;

    /// <summary>
    /// Asks whether each child is switched off, as unused icons remain in the row and their number
    /// tells nothing.
    /// </summary>
    public bool IsEmpty
    {
        get
        {
            foreach (var icon in Rect.Children)
                if (icon.IsSwitchedOn)
                    return false;
            return true;
        }
    }

    /// <summary>Shows each with the icon of its name, white if it is good.</summary>
    public void Show(List<BuffInfo> buffs)
    {
        while (buffImages.Count < buffs.Count)
            buffImages.Add(AddIcon("buff", IconSize, Ground));
        for (var i = 0; i < buffImages.Count; i++)
        {
            // Switches off the surplus: after three buffs, a list of one leaves the second and
            // third icon hidden.
            buffImages[i].Object.Parent!.SetActive(i < buffs.Count);
            if (i < buffs.Count)
                (buffImages[i].Name, buffImages[i].Color) = (IconOf(buffs[i].buffName), buffs[i].positive ? Color.White : HitNumber.Hurt);
        }
    }

    /// <summary>Shows what it never takes.</summary>
    public void InitImmunityIcon(BaseTankBody tank)
    {
        // Needs OnCreate to have run, which fills these fields. Only a limit of CantAdd counts as
        // immunity.
        immunitySpeed.SetActive(tank.BuffSpeed.BuffAddLimit == BuffLimitType.CantAdd);
        immunityRotate.SetActive(tank.BuffRotateThreshold.BuffAddLimit == BuffLimitType.CantAdd);
    }

    /// <summary>Shows what it does not take just now.</summary>
    public void UpdateImmunity(BaseTankBody tank)
    {
        // A carried tank gets no icon here, even though it cannot be controlled.
        immunityControl.SetActive(!tank.CanBeControl && !tank.IsCarried); // that one sees
        immunityCounter.SetActive(tank.CounterState);
    }

    protected override void OnCreate()
    {
        immunitySpeed = AddImmunity(nameof(immunitySpeed), BuffName.BuffSpeed, ImmunitySize, Immune);
        immunityRotate = AddImmunity(nameof(immunityRotate), BuffName.BuffRotateLimit, ImmunitySize, Immune);
        immunityControl = AddImmunity(nameof(immunityControl), BuffName.BuffControl, ImmunitySize, Immune);
        immunityCounter = AddImmunity(nameof(immunityCounter), BuffName.BuffCounter, IconSize, Counters);
    }

    SceneObject AddImmunity(string name, BuffName buff, float size, Color color)
    {
        var icon = AddIcon(name, size, color == Immune ? Bright : Ground);
        (icon.Name, icon.Color) = (IconOf(buff), color);
        // The parent is the box with the ground; switching off the icon alone would leave an empty
        // box in the row.
        icon.Object.Parent!.SetActive(false);
        return icon.Object.Parent;
    }

    Icon AddIcon(string name, float size, BoxLook ground)
    {
        Rect.Add(new UiObject(name, size: new(size, size)) { new Box(ground, size * 0.3f), new("icon", Anchor.Fill, size: new(-4, -4)) { new Icon().As(out var icon) } });
        return icon;
    }

    /// <summary>
    /// The enum member's own name is the icon's name, so renaming a member asks for another icon.
    /// </summary>
    static string IconOf(BuffName buff) => $"{buff}";
}
