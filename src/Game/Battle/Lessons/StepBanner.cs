using Game.Battle.Hud;
using Game.Combat.Strips;

namespace Game.Battle.Lessons;

/// <summary>Says in a few words what a <see cref="TeachStep"/> wants of the player, at the lower edge: what it speaks of lies ahead.</summary>
static class StepBanner
{
    public static UiObject Build([TextKey] string key, string icon) => new(key, Anchor.Bottom, at: new(0, 8), size: new(420, 66))
    {
        new VController { StartsHidden = true },
        new UiGroup { IsInteractive = false },
        new VCanvasGroup { duration = 0.2f },
        new VScale { from = new(0.7f), duration = 0.32f, animationCurve = Ease.Spring },
        new KeepsStripsOff(),
        new Hug { Margin = 118, MinWidth = 200, MaxWidth = InfoBar.TaskWidth },
        new("ground", Anchor.Fill) { new Box(Looks.Toast, 33) },
        new("icon", Anchor.Left, at: new(12, 0), size: new(46)) { new Icon(icon) },
        new("words", Anchor.Fill, at: new(22, 0), size: new(-90, 0)) { new Label { Key = key, Style = TextStyles.Title, Size = 23, Shrinks = true } },
    };

    /// <param name="count">Tells how much of it is done, at the end of the banner.</param>
    public static UiObject Build([TextKey] string key, string icon, out StepCount count)
    {
        var banner = Build(key, icon);
        banner.Add(StepCount.Build(out count));
        return banner;
    }
}
