using Game.Garage.Home;
using Game.Garage.Store;
using Game.Presentation.Views;

namespace Game.Garage.Days.Promotions;

/// <summary>Shows something that the shop has. Who has seen many of them is asked whether he wants any more.</summary>
sealed class PromotionView : PopUpView
{
    /// <summary>Promotions that everybody sees before he may end them.</summary>
    const int Patience = 23;

    readonly (TankType Tank, bool IsCubeCard, bool IsSupplyCard) offer;

    /// <summary>What the shop calls it, and the key of what it is good for.</summary>
    readonly string item, words;

    /// <param name="title">The key of what it is called, and its <see cref="StoreItemsTableData.item_id"/>.</param>
    PromotionView([TextKey] string title, TankType tank = default, bool isCubeCard = false, bool isSupplyCard = false) : base(title) =>
        (offer, item, words) = ((tank, isCubeCard, isSupplyCard), title, $"{title}Desc");

    public static PromotionView CubeCard => new("month_card_count", isCubeCard: true);

    public static PromotionView SupplyCard => new("p_no_ads_nc", isSupplyCard: true);

    /// <summary>Null for a tank that is not in the game.</summary>
    public static PromotionView? Of(TankType tank) => CommonTool.IsInGame(tank) ? new($"{tank}", tank) : null;

    public UiObject dontShowAnyMoreButton { get; private set; } = null!;

    /// <summary>Whether there is something to be seen on it.</summary>
    public bool IsReady => Picture.IsReady;

    PromotionImage Picture { get; set; } = null!;

    public override Vector2 Size => new(600, 560);

    public override UiObject? MainKey => Object.FindNamed("shop") as UiObject;

    public override void PresentView(bool present)
    {
        base.PresentView(present);
        dontShowAnyMoreButton.SetActive(++HomeSceneController.ShowPromotionViewTotalTimes > Patience);
    }

    public void OnGoToStoreViewButtonClick()
    {
        backButton.OnClick();
        StoreView.ShowOffer(item);
    }

    protected override UiObject[] Build()
    {
        var end = new DontShowPromotionAnyMore { backButton = backButton };
        dontShowAnyMoreButton = new("enough", Anchor.BottomLeft, at: new(30, 30), size: new(190, 56)) { new Button { Key = "promotion_no_more", Clicked = end.OnClick }, end };
        return
        [
            new("stage", Anchor.Top, at: new(0, -44), size: new(544, 400))
            {
                new Mask(),
                new Backdrop(),
                new("picture", at: new(0, -4), size: new(528, 396)) { new PictureView().As(out var picture) },
                (Picture = new() { image = picture, tankType = offer.Tank, showCubeCardAd = offer.IsCubeCard, showRemoveAdsCard = offer.IsSupplyCard }),
                new("words", Anchor.Bottom, at: new(0, 12), size: new(200, 46))
                {
                    new Box(Looks.Toast, 23),
                    new Hug { Margin = 48, MinWidth = 200, MaxWidth = 520 },
                    new("text", Anchor.Fill, size: new(-36, -6)) { new Label { Key = words, Style = TextStyles.Caption, Size = 20, Shrinks = true } },
                },
            },
            dontShowAnyMoreButton,
            new("shop", Anchor.BottomRight, at: new(-30, 26), size: new(300, 66)) { new Button(Tone.Yellow) { Icon = "shop", Key = "promotion_to_shop", Clicked = OnGoToStoreViewButtonClick } },
        ];
    }
}
