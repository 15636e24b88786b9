/*
 * Builds the key below the stand and ties its parts to a PurchaseTankButton. Two halves fill the
 * same place: "get", with a panel each for a price, a condition and a shop, and "shells". Show in
 * the other half of the class decides which of them is seen, so they all are made here at once.
 */
using Game.Garage.Shells;
using Game.Presentation.Views;

namespace Game.Garage.Unlocking;

// The key as one sees it.
public sealed partial class PurchaseTankButton
{
    static readonly Vector2 Size = new(372, 58);

    /// <param name="leadsToShells">Not where they are a tab beside it.</param>
    public static UiObject Build(Anchor anchor, Vector2 at, bool leadsToShells = true)
    {
        var shopWords = Words(out _);
        // The shop panel gets a text key from ShowShop instead of finished words, so its label
        // needs this component beside it.
        var shopKey = shopWords.Add(new UILocalize());
        var place = new UiObject("way to the tank", anchor, at, Size)
        {
            new("get", out var get, Anchor.Fill)
            {
                new Button(Tone.Green).As(out var key),
                new("price", out var price, Anchor.Fill)
                {
                    new("icon", at: new(-56, 1), size: new(46, 46)) { new Icon().As(out var currency) },
                    new("count", at: new(34, 1), size: new(130, 40)) { new Label("", TextStyles.Key) { Size = 28, Align = Anchor.Left }.As(out var count) },
                },
                new("condition", out var condition, Anchor.Fill) { Words(out var conditionText), Sign(new Icon("lock")) },
                new("shop", out var shop, Anchor.Fill) { shopWords, Sign(new Icon().As(out var shopIcon)) },
            },
            new("shells", out var shells, Anchor.Fill)
            {
                leadsToShells ? new UiObject[] { new("key", Anchor.Fill) { new Button(Tone.Slate) { Icon = "shell", Key = "shells", Clicked = HomeScreens.Open<SelectShellView> } } } : [],
            },
        };
        var button = new PurchaseTankButton
        {
            purchaseTankButtonRoot = get, shellButtonRoot = shells, Key = key,
            purchaseRoot = price, priceText = count, costTypeImage = currency,
            conditionUnlockRoot = condition, conditionText = conditionText,
            getInShopRoot = shop, getInShopImage = shopIcon, getInShopLocalize = shopKey,
        };
        key.Clicked = button.OnClick;
        // It sits on the place around both halves, not in one of them, because Show switches the
        // halves off.
        place.Add(button);
        return place;
    }

    static UiObject Sign(Icon icon) => new("icon", Anchor.Left, at: new(14, 1), size: new(44, 44)) { icon };

    /// <summary>
    /// The words keep clear of the sign: they begin 84 / 2 + 26 = 68 units from the left, and the
    /// sign ends at 14 + 44 = 58.
    /// </summary>
    static UiObject Words(out Label text) => new("words", Anchor.Fill, at: new(26, 1), size: new(-84, -12))
    {
        new Label("", TextStyles.Key) { Size = 20, Shrinks = true, Align = Anchor.Centre }.As(out text),
    };
}
