using Game.Framework.Sounds;
using Game.Garage.Days;
using Game.Showcase;

namespace Game.Garage.Wardrobe;

/// <summary>
/// Shows all that a tank can have of one kind, with a cell for each. A click tries it on; what the player owns, he has also chosen by that. For the others
/// there is a key that says what they take.
/// </summary>
abstract partial class WardrobeController : StandListener
{
    /// <summary>Seconds in which he sees what he has got.</summary>
    const float Ceremony = 1;

    readonly List<WardrobeCell> cells = [];
    Garment current;

    /// <summary>What he has bought last. It is on its way from the game server, and his tank wears it as soon as it comes, whatever he looks at by then.</summary>
    (TankType Tank, int Id) ordered;

    public required Parts Panel { get; init; }

    public UiObject Grid => Panel.Grid;
    public Label NameText => Panel.Name;
    public Label InfoText => Panel.Info;
    public Button PurchaseButton => Panel.Purchase;
    public Label PurchaseText => Panel.Word;
    public Icon CurrencyIcon => Panel.Currency;
    public Label PriceText => Panel.Price;
    public Label LevelText => Panel.Level;

    /// <summary>What the arrow keys go to first.</summary>
    public UiObject? FirstKey => current is { Id: > 0, IsOwned: false } ? PurchaseButton.Rect : null;

    /// <summary>Whether the tank on the stand can have anything of the kind.</summary>
    public bool HasAny => GarmentsOf(CurrentTankType).Any();

    protected static TankType CurrentTankType => ShowSingleTankController.CurrentTankType;

    /// <summary>What the tank on the stand has on now; -1 if it can have none.</summary>
    protected abstract int Worn { get; }

    protected abstract IEnumerable<Garment> GarmentsOf(TankType tank);

    /// <summary>Puts it on the tank on the stand.</summary>
    protected abstract void TryOn(int id);

    /// <summary>Lets the tank have it in battle too.</summary>
    protected abstract void Choose(TankType tank, int id);

    /// <summary>Whether the tank is good enough for it, and the player rich enough.</summary>
    protected abstract bool MayGet(int id);

    /// <summary>Asks the game server for it.</summary>
    protected abstract void Request(int id);

    /// <summary>The player looks at one.</summary>
    public void Pick(Garment garment)
    {
        if (garment.Id == current.Id)
            return;
        TryOn(garment.Id);
        Highlight(garment);
    }

    /// <summary>The tank wears only what it has chosen.</summary>
    public void TakeOff()
    {
        Visit.Hurry();
        ShowSingleTankController.instance?.CheckTankPaintID();
        Show();
    }

    /// <summary>Asks whether he really wants it. He gets the one that was asked for, whatever he looks at by then.</summary>
    public void OnPurchaseClick()
    {
        var order = (CurrentTankType, current.Id);
        AlertView.ShowQueryViewByLocalizeKey(AskKey, AlertView.IfYes(() =>
        {
            ordered = order;
            Request(order.Id);
        }), isCostly: true);
    }

    /// <summary>He may have earned enough for it meanwhile, and what he had only tried on is off again if he has been away.</summary>
    protected override void OnEnable()
    {
        if (current.Id > 0)
            Show();
    }

    protected override void OnStart()
    {
        base.OnStart();
        Visit.Prepare();
    }

    protected override void Show()
    {
        var garments = GarmentsOf(CurrentTankType).ToArray();
        if (Array.Exists(garments, garment => garment.IsOwned && (CurrentTankType, garment.Id) == ordered))
        {
            Choose(CurrentTankType, ordered.Id);
            ordered = default;
            ShowSingleTankController.instance?.CheckTankPaintID();
        }
        var (worn, last) = (Worn, current);
        while (cells.Count < garments.Length)
        {
            cells.Add(new() { Picked = Pick });
            Grid.Add(cells[^1].Build());
        }
        current = default;
        for (var i = 0; i < cells.Count; i++)
        {
            cells[i].Object.SetActive(i < garments.Length);
            if (i < garments.Length)
                cells[i].Show(garments[i]);
        }
        if (Array.Find(garments, garment => garment.Id == worn) is not { Id: > 0 } shown)
        {
            Describe(default);
            return;
        }
        Highlight(shown);
        if (shown.IsOwned && last.Id == shown.Id && !last.IsOwned && Object.IsActive)
            Celebrate(shown);
    }

    /// <summary>He sees on his tank what he has got, and no message stands before it.</summary>
    void Celebrate(Garment garment)
    {
        AlertView.HoldBack(Ceremony);
        TryOn(garment.Id);
        InterfaceSounds.Gift.Play();
        PaperBurst.From(PurchaseButton.Rect);
    }

    void Highlight(Garment garment)
    {
        Describe(garment);
        if (garment.IsOwned)
            Choose(CurrentTankType, garment.Id);
    }

    void Describe(Garment garment)
    {
        current = garment;
        foreach (var cell in cells)
            cell.IsChosen = cell.Garment.Id == garment.Id;
        var isNothing = garment.Id == 0;
        (NameText.Key, InfoText.Key) = (isNothing ? NothingKeys.Name : garment.Name, isNothing ? NothingKeys.Info : garment.Info);
        InfoText.Object.SetActive(InfoText.Key.Length > 0);
        var isForSale = !isNothing && !garment.IsOwned;
        PurchaseText.Key = isNothing ? "none" : garment.IsOwned ? "unlocked" : UnlockKey;
        (PurchaseText.Align, PurchaseText.Color) = isForSale ? (Anchor.Left, Color.White) : (Anchor.Centre, isNothing ? Color.White : Palette.Good);
        PurchaseButton.Tone = isForSale && MayGet(garment.Id) ? Tone.Yellow : Tone.Slate;
        PurchaseButton.IsEnabled = isForSale; // else there is nothing to press, only a word
        PriceText.Object.SetActive(isForSale);
        LevelText.Object.SetActive(isForSale && garment.Level > 0);
        CurrencyIcon.Name = garment.Currency;
        PriceText.Text = $"{garment.Price}";
        LevelText.Text = Localization.Get(LevelKey, garment.Level + 1);
        LevelText.Color = PlayerData.Singleton.GetTankPropertyLevel(CurrentTankType, TankProperty.TankLevel) < garment.Level ? Palette.Gold : Color.White;
    }
}
