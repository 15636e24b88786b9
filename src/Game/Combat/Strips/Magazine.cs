/*
 * Draws the state of a MagTimeCD, which HealthStrip passes to Watch for the player's own tank; for
 * other tanks it passes null, which hides the whole. Events of the cooldown resize and recolour
 * the cells and switch the forbidding mark, while OnLateUpdate reads the progress of loading.
 */
using Game.Combat.Cooldowns;

namespace Game.Combat.Strips;

/// <summary>The shots of the player's gun: a cell for each. A drum shows each shot that is being loaded; any other magazine is loaded as a whole, and has
/// a gauge for that.</summary>
public sealed class Magazine : UiComponent
{
    static readonly BoxLook Ground = new() { Top = Color.Hex(0x0A0E22, 0.85f), Shadow = 3, ShadowDrop = 1 };
    static readonly BoxLook Shell = new() { Top = Color.Hex(0xFFE27A), Bottom = Color.Hex(0xFF9E1F) };

    readonly List<Box> shellIcons = [];
    MagTimeCD? fireTimeCD;

    public required Row Row { get; init; }
    public required SceneObject ForbidMark { get; init; }

    /// <summary>The gauge for the loading of a whole magazine.</summary>
    public required Image magCDImage { get; init; }

    public void Watch(MagTimeCD? next)
    {
        // Must come before the field changes, since it unsubscribes from the old cooldown.
        // Watching the same one twice would otherwise subscribe twice.
        Leave();
        fireTimeCD = next;
        fireTimeCD?.onShotsNumberChanged += FireCD_onShotsNumberChanged;
        fireTimeCD?.onEnableStateChange += FireCDEnableStateChanged;
        Object.SetActive(next != null);
        FireCDEnableStateChanged(next?.Enable ?? true);
        FireCD_onShotsNumberChanged(next?.shotNumber ?? 0);
    }

    protected override void OnLateUpdate()
    {
        if (fireTimeCD is not { } cd)
            return;
        // A gun with a single shot does not count as whole, so its one cell fills up instead of
        // the gauge.
        var (isWhole, percent) = (cd is { isDumMag: false, maxShotsNumber: > 1 }, cd.CDPercent);
        magCDImage.Object.Parent!.SetActive(isWhole && percent < 1);
        magCDImage.FillAmount = percent;
        for (var i = 0; !isWhole && i < shellIcons.Count; i++)
        {
            // With 2 shots of 5 and a percent of 0.4, cells 0 and 1 are full, cell 2 is dim and
            // filled to 0.4, and cells 3 and 4 are empty.
            shellIcons[i].FillAmount = i < cd.shotNumber ? 1 : i == cd.shotNumber ? percent : 0;
            shellIcons[i].Color = i < cd.shotNumber ? Color.White : CooldownCell.Dim;
        }
    }

    protected override void OnDestroy() => Leave();

    void Leave()
    {
        fireTimeCD?.onShotsNumberChanged -= FireCD_onShotsNumberChanged;
        fireTimeCD?.onEnableStateChange -= FireCDEnableStateChanged;
    }

    void FireCDEnableStateChanged(bool state) => ForbidMark.SetActive(!state);

    void FireCD_onShotsNumberChanged(int c)
    {
        // Comes first, so that the loop below also paints new cells. Without a cooldown the size
        // is 0 and all cells go.
        SetSize(fireTimeCD?.maxShotsNumber ?? 0);
        for (var i = 0; i < shellIcons.Count; i++)
            (shellIcons[i].FillAmount, shellIcons[i].Color) = (1, i < c ? Color.White : new(1, 1, 1, 0));
    }

    /// <summary>A tank may get another magazine while it fights.</summary>
    void SetSize(int count)
    {
        while (shellIcons.Count < count)
            AddCell();
        while (shellIcons.Count > count)
        {
            // The list holds the inner box; its parent is the cell with the dark ground, and both
            // must go.
            shellIcons[^1].Object.Parent!.Destroy();
            shellIcons.RemoveAt(shellIcons.Count - 1);
        }
        foreach (var shell in shellIcons)
        {
            ((UiObject)shell.Object.Parent!).Size = count switch { < 2 => new(52, 11), < 4 => new(8, 18), _ => new(6, 18) };
            shell.FillFrom = count < 2 ? FillFrom.Left : FillFrom.Bottom;
        }
        // Six cells take 6 * 6 + 5 * 2 = 46 units, seven take 7 * 6 + 6 * 1 = 48.
        Row.Gap = count < 7 ? 2 : 1;
        ForbidMark.SiblingIndex = int.MaxValue; // above the new cells
    }

    void AddCell()
    {
        Rect.Add(new UiObject($"shell{shellIcons.Count}", size: new(0, 18))
        {
            new Box(Ground, 3),
            new("shot", Anchor.Fill, size: new(-2, -2)) { new Box(Shell, 2).As(out var shell) },
        });
        shellIcons.Add(shell);
    }
}
