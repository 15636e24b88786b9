using Game.Framework.Sounds;
using Game.Garage.Days;
using Game.Presentation.Views;
using Game.Showcase;

namespace Game.Garage.Home;

/// <summary>A tank that the player has just got stands on his stand: what it is called, what it can do, and a key to drive it at once. Who only looks at it keeps his own.</summary>
[HomeScreen(ShowsStand = true)]
sealed class NewTankScreen : ScreenView
{
    /// <summary>Metres a second at which it leaves the ground for joy.</summary>
    const float Hop = 2.6f;

    readonly Label name = new("", TextStyles.Call) { Size = 62, Shrinks = true }, words = new("", TextStyles.Caption) { Size = 23, Shrinks = true };
    readonly UiObject drive;

    /// <summary>The new one, and the one that has made room for it. Null until there is one.</summary>
    TankType? newcomer, own;

    public NewTankScreen() : base("new_tank")
    {
        camTransform = HomeStage.Front();
        drive = new("drive", Anchor.Bottom, at: new(0, 28), size: new(400, 92)) { new Button(Tone.Yellow) { Icon = "target", Key = "drive_it_now", Clicked = Drive } };
    }

    public override UiObject MainKey => drive;

    public override UiObject[] Build() =>
    [
        new("name", Anchor.Top, at: new(0, -104), size: new(1100, 80)) { new VScale { from = new(0.4f), duration = 0.35f, animationCurve = Ease.Spring }, name },
        new("words", Anchor.Bottom, at: new(0, 134), size: new(200, 46))
        {
            new Box(Looks.Toast, 23),
            new Hug { Margin = 60, MinWidth = 200, MaxWidth = 1100 },
            new("text", Anchor.Fill, size: new(-40, -6)) { words },
        },
        drive,
    ];

    /// <summary>Puts it on the stand, and shows it from any screen. The way back is remembered.</summary>
    public void Welcome(TankType tank)
    {
        (newcomer, own) = (tank, ShowSingleTankController.CurrentTankType);
        Open();
    }

    public override void PresentView(bool present)
    {
        base.PresentView(present);
        if ((present ? newcomer : own) is { } wanted)
            ShowSingleTankController.instance?.ShowTargetTank(wanted);
        if (!present)
            return;
        var tank = ShowSingleTankController.CurrentTankType;
        (name.Key, words.Key) = ($"{tank}", $"{tank}Desc");
        ShowSingleTankController.instance?.ShowTank();
    }

    protected override void OnTweenFinished(bool forward)
    {
        base.OnTweenFinished(forward);
        if (!forward)
            return;
        InterfaceSounds.Gift.Play();
        PaperBurst.From(name.Rect, 70);
        ShowSingleTankController.instance?.Object.Get<TankSprings>().Hop(Hop);
    }

    void Drive()
    {
        own = newcomer;
        BaseSceneController.GoToScene("ProvingGround");
    }
}
