/*
 * Shows one tank as a key in a list and keeps its look in step with two things: whether the player
 * has the tank, and which tank is on the stand. OnPropertyChanged sets the lock, the static event
 * onTankChanged reports a new tank on the stand, and both end in OnCurrentTankChanged, which
 * colours the key. A click only asks ShowSingleTankController for the tank; the look follows from
 * its event.
 */
using Game.Net;
using Game.Showcase;

namespace Game.Garage.Home;

/// <summary>Puts one tank on the stand. It stands out while its tank is there, and wears a lock until the player has that tank.</summary>
public sealed class SelectTankButton : BasePlayerInfoListener
{
    public const float Width = 104;

    /// <summary>Those of tanks that are not there lie further back.</summary>
    static readonly Color InTheShade = Color.Hex(0x5A6480);

    public required TankType myTankType { get; init; }
    public required Image tankImage { get; init; }
    public required UiObject lockImages { get; init; }

    /// <summary>The one whose tank is on the stand.</summary>
    [field: ThreadStatic] public static SelectTankButton? current { get => field.Alive(); private set; }

    public override string PropertyName => S.tank;

    Button Key => field ??= Object.Get<Button>();

    public static UiObject Build(TankType tank) => new($"{tank}", size: new(Width, 98))
    {
        new Button { Radius = 14, Height = 5 },
        new("picture", at: new(0, 9), size: new(Width, 78)) { new PictureView { Picture = Photographer.Of(tank) }.As(out var picture) },
        new("name", Anchor.Bottom, at: new(0, 5), size: new(Width - 2, 20))
        {
            new Label($"{tank}", TextStyles.Caption) { Size = 16, Shrinks = true, Key = tank < TankType.FireTank ? null : $"{tank}" }, // others go by a number
        },
        new("lock", out var locks, Anchor.TopRight, at: new(2, 4), size: new(30, 30)) { new Icon("lock") },
        new SelectTankButton { myTankType = tank, tankImage = picture, lockImages = locks },
    };

    /// <summary>
    /// The lock has to be set first, because OnCurrentTankChanged reads it to choose the shade of
    /// the picture.
    /// </summary>
    public override void OnPropertyChanged(JsonValue? value)
    {
        lockImages.SetActive(!PlayerData.Singleton.IfHasTank(myTankType));
        OnCurrentTankChanged();
    }

    public void OnClick()
    {
        // A click does nothing if this tank is on the stand already, or while another view than
        // HomeView is open.
        if (current != this && Object.FindAbove<BaseViewControlCenter>()?.currentView is HomeView)
            ShowSingleTankController.instance?.ShowTargetTank(myTankType);
    }

    protected override void OnStart()
    {
        Key.Clicked += OnClick;
        ShowSingleTankController.onTankChanged += OnCurrentTankChanged;
        base.OnStart();
    }

    protected override void OnDestroy()
    {
        // The event is static and outlives the button; without this it would go on calling a
        // destroyed one.
        ShowSingleTankController.onTankChanged -= OnCurrentTankChanged;
        base.OnDestroy();
    }

    void OnCurrentTankChanged()
    {
        var isHere = myTankType == ShowSingleTankController.CurrentTankType;
        Key.Tone = isHere ? Tone.Blue : Tone.Slate;
        // Only a tank that is both locked and not on the stand is darkened.
        tankImage.Color = isHere || !lockImages.IsSwitchedOn ? Color.White : InTheShade;
        if (!isHere)
            return;
        // Only the button that matches sets current; the others return before this and leave it as
        // it is.
        current = this;
        Object.FindAbove<ScrollView>()?.Reveal((UiObject)Object);
    }
}
