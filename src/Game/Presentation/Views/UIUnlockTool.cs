using Game.Net;
using Game.Presentation.Audio;

namespace Game.Presentation.Views;

/// <summary>
/// A gate before a key of the interface. It says what it takes to get through, until the player has done that and opens it with a click. It stays open for him.
/// </summary>
public sealed class UIUnlockTool : BasePlayerInfoListener
{
    static readonly Color Ready = new(0, 1, 1);

    bool unlocked, waitUnlockState;

    public required UnlockType unlockType { get; init; }
    public required Label text { get; init; }

    /// <summary>What nobody can use before, by whichever way he reaches it.</summary>
    public required Control Barred { get; init; }

    /// <summary>Lies over the key until a click opens it.</summary>
    public required SceneObject Veil { get; init; }

    public required UiComponent Invitation { get; init; }

    /// <summary>Whether a click opens it.</summary>
    public bool IsReady => waitUnlockState;

    public override string PropertyName => IsForLevel ? S.exp : $"{unlockType}";

    bool IsForLevel => unlockType > UnlockType.e8_levels;

    /// <summary>Under this, the device remembers that he has opened it: never rename the object that has the gate.</summary>
    string Opened => $"{Object.Parent!.Name}_{LocalDBCtrl.Owner}";

    string LockText => Localization.Get(IsForLevel ? "unlock_at_player_level" : "complete_levels_unlock_at_chapter", (int)unlockType);

    /// <summary>Puts a gate before a key, which has to have an object of its own within another.</summary>
    /// <param name="at">Where its lock hangs, from the middle of the key: what that is called stays readable.</param>
    public static UiObject Build(UnlockType type, Control barred, Vector2 at = default)
    {
        var gate = new UiObject("gate", Anchor.Fill)
        {
            new Button(null).As(out var button),
            new("veil", out var veil, Anchor.Fill) { new Box(Looks.Rest, 24) },
            new("sign", at: at, size: new(Math.Min(barred.Rect.Width - 28, 340), 164))
            {
                new Beckoning().As(out var invitation),
                new("lock", Anchor.Top, size: new(96)) { new Icon("lock") },
                new("plate", Anchor.AlongBottom, size: new(0, 64))
                {
                    new Box(Looks.Toast, 18),
                    new("text", Anchor.Fill, size: new(-28, -10))
                    {
                        new Label("", TextStyles.Name) { Align = Anchor.Centre, Wraps = true, Shrinks = true }.As(out var text),
                    },
                },
            },
        };
        var tool = new UIUnlockTool { unlockType = type, text = text, Barred = barred, Veil = veil, Invitation = invitation };
        button.Clicked = tool.OnButtonClick;
        gate.Add(tool);
        return gate;
    }

    public override void OnPropertyChanged(JsonValue? value)
    {
        if (unlocked)
            return;
        unlocked = IsForLevel ? ValueAlgorithmCommon.Algorithm_PlayerLevelBy_Exp(PlayerData.Singleton.GetInt(S.exp)) >= (int)unlockType
            : $"{value}" is [.., >= LevelSign.Won];
        if (unlocked && LocalDBCtrl.GetBool(Opened))
            Open();
        else
            waitUnlockState = unlocked;
        Write();
    }

    public void OnButtonClick()
    {
        if (!unlocked)
            AlertView.ShowAlertView(LockText, null);
        else if (waitUnlockState)
        {
            LocalDBCtrl.SetBool(Opened, true);
            Open();
            AudioController.PlayCubeSound();
        }
    }

    /// <summary>The player may come from choosing another language.</summary>
    protected override void OnEnable()
    {
        Barred.IsUsable = false;
        Write();
    }

    void Open()
    {
        waitUnlockState = false;
        Barred.IsUsable = true;
        Object.SetActive(false);
    }

    void Write()
    {
        Veil.SetActive(!waitUnlockState);
        Invitation.IsEnabled = waitUnlockState;
        text.Text = waitUnlockState ? Localization.Get("click_to_unlock") : LockText;
        if (waitUnlockState)
            text.Color = Ready;
    }
}
