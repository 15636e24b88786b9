/*
 * Shows a loot box on its stage and opens it without a click. Each row pairs a kind of box with
 * the gift as JSON text; Build joins box, stage and controller, and Opener passes the parsed gift
 * to the controller a moment after the start.
 */
using Game.Framework.Sounds;
using Game.Garage.Boxes;
using Game.Showcase;

namespace Game.DevTools.Gallery;

/// <summary>A loot box of each kind that opens by itself, such as "Gallery/Boxes/Royal". A film shows whether it is worth the wait.</summary>
[Resource("Gallery/Boxes")]
sealed class BoxGallery : TemplateTable<(GiftBoxType Kind, string Gift)>
{
    /// <summary>
    /// The key is only the name of the scene: "Diamonds" uses the royal box again, with another
    /// gift.
    /// </summary>
    protected override IReadOnlyDictionary<string, (GiftBoxType, string)> Rows { get; } = new Dictionary<string, (GiftBoxType, string)>
    {
        ["Normal"] = (GiftBoxType.normal_gift_box, """{"type":"tank_component","tank_type":"E1","count":5}"""),
        ["Battle"] = (GiftBoxType.battle_gift_box, """{"type":"shell","shell_type":"HEAT","count":3}"""),
        ["Royal"] = (GiftBoxType.royal_gift_box, """{"type":"tank","tank_type":"T200","count":1}"""),
        ["Diamonds"] = (GiftBoxType.royal_gift_box, """{"type":"diamond","count":100}"""),
    };

    protected override SceneObject Build(string name, (GiftBoxType Kind, string Gift) row)
    {
        // The controller takes the part named "gift" and the ClipPlayer from this box, so the box
        // must have both before the controller is made.
        var box = GiftBox.Build(row.Kind);
        var (stage, controller) = (BoxStage.Build(box), new NormalGiftBoxController
        {
            giftContentRoot = box.Part("gift"), congratulationSound = InterfaceSounds.Star, openGiftBoxAnimation = new(box.Get<ClipPlayer>()),
        });
        box.Add(controller);
        return new(name)
        {
            stage,
            new("camera", stage.LocalPosition, turn: BoxStage.LooksDown) { new Camera { FieldOfView = 33, Miniature = 0.25f } },
            new("light") { new Daylight(), new Photographer() },
            new Opener { Box = controller, Gift = row.Gift },
        };
    }

    sealed class Opener : Component
    {
        public required BaseGiftBoxController Box { get; init; }
        public required string Gift { get; init; }

        /// <summary>
        /// The text is parsed when the time is up, so a mistake in a row's JSON shows up only then,
        /// not while the scene is built.
        /// </summary>
        protected override void OnStart() => After(0.3f, () => Box.OnGetAGift(JsonValue.Parse(Gift)));
    }
}
