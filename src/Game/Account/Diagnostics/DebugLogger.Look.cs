/*
 * Builds the console as one layer: a panel with the log, a line for the frame rate and a column of
 * keys that call the DebugLogger. The tree is made first and hands out its labels and panel; the
 * component that needs them is made from these and added last.
 */
namespace Game.Account.Diagnostics;

// What it looks like.
public sealed partial class DebugLogger
{
    /// <summary>
    /// The log gets what the keys leave: 760 - 176 - 40 = 544. With margins of 14 on the left and
    /// 10 on the right, 16 remain between the two.
    /// </summary>
    const float Width = 760, KeyWidth = 176, KeyHeight = 40;

    public static UiObject Build()
    {
        // Null only while the tree is built. The keys capture the variable and not its value, so a
        // press finds the component assigned below.
        DebugLogger console = null!;
        // Each account adds a key, numbered from 1. The ten fixed keys take 10 * 40 + 9 * 8 = 472
        // of the column's 640, so three accounts fit (616) and a fourth does not (664).
        var accounts = BuildSettings.Current.test_accounts;
        var layer = new UiObject("console")
        {
            new Canvas { Order = 900 },
            new("panel", out var panel, Anchor.Left, at: new(12, 0), size: new(Width, 660))
            {
                new Box(Looks.Sheet) { IsSolid = true },
                new("log", Anchor.TopLeft, at: new(14, -8), size: new(Width - KeyWidth - 40, 640))
                {
                    new Label("", TextStyles.Caption) { Size = 14, Align = Anchor.TopLeft, Wraps = true }.As(out var text),
                },
                new("pace", Anchor.BottomLeft, at: new(14, 6), size: new(300, 20))
                {
                    new Label("", TextStyles.Caption) { Size = 14, Align = Anchor.Left }.As(out var pace), new SimpleFPSText { fpsText = pace },
                },
                new("keys", Anchor.TopRight, at: new(-10, -12), size: new(KeyWidth, 640))
                {
                    new Column { Gap = 8 },
                    Key("Clear", () => console.ClearContent()),
                    Key("Hide", () => console.Switch(false)),
                    Key("Test 1", () => console.OnTest1ButtonClick()),
                    Key("Test 2", () => console.OnTest2ButtonClick()),
                    Key("Local server", () => console.SetUseLocalIP()),
                    Key("Remote server", () => console.SetUseECSIP()),
                    Key("Other names", () => console.SetFakeName()),
                    Key("Real names", () => console.CloseFakeName()),
                    accounts.Select((_, i) => Key($"Test account {i + 1}", () => console.SetLocalIDAndPPW(i + 1))),
                    Key("Own account", () => console.TakeAccountBack()),
                    Key("Forget all", () => console.ClearPlayerPref()),
                },
            },
        };
        layer.Add(console = new() { text = text, Panel = panel });
        return layer;
    }

    /// <summary>
    /// The word both names the object and captions it, so a new caption also changes the object's
    /// name.
    /// </summary>
    static UiObject Key(string word, Action clicked) => new(word, size: new(KeyWidth, KeyHeight))
    {
        new Button(Tone.Slate) { Clicked = clicked },
        new("word", Anchor.Fill, size: new(-16, -8)) { new Label(word, TextStyles.Caption) { Shrinks = true } },
    };
}
