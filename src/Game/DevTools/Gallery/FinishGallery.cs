/*
 * Lays out samples of graphic effects side by side for comparison by eye. Build sets up a main
 * camera, a studio far off with a camera of its own, a tilted board in the scene and a flat canvas
 * on the screen. The studio's camera draws into Portrait, and a card on the canvas shows that same
 * picture. Sheet and Grey make the samples that differ in just one number.
 */
using Game.Combat.Paints;
using Game.Tanks.E5;

namespace Game.DevTools.Gallery;

/// <summary>What finishes and effects do to graphics: a panel that slips into a key, scaled, grey and thick things, and the picture of a camera.</summary>
[Resource("Gallery/Finishes")]
public sealed class FinishGallery : Template
{
    /// <summary>
    /// The link between the studio and the card: one camera has it as Target, and a PictureView
    /// reads it. Being static, it is shared by all scenes built from this template.
    /// </summary>
    static readonly Picture Portrait = new(400, 300);

    /// <summary>
    /// The studio stands 100 to the side, out of the main camera's sight, and its camera has IsMain
    /// off so that it does not compete for the screen.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new("camera", at: new(0, 0, -10)) { new Camera { FieldOfView = 60, Backdrop = Color.Hex(0x2C3F8C) } },
        new("studio", at: new(100, 0, 0))
        {
            new("tank", turn: new(0, 190, 0)) { Model.Of<E5Model>().Stand(TeamColors.Own) },
            new("camera", at: new(-2.2f, 1.9f, -2.6f), turn: new(25, 40, 0))
            {
                new Camera { FieldOfView = 36, Target = Portrait, Backdrop = Color.Clear, IsMain = false },
            },
        },
        new("board", at: new(4.9f, 2.9f, 0), turn: new(0, 30, 8))
        {
            new UiObject("canvas", scale: 0.02f)
            {
                // Lies in the scene at a scale of 0.02, so the plate of 200 by 120 is 4 by 2.4
                // units large. It holds the same medal twice, with and without Relief, to show the
                // difference.
                new Canvas { IsInScene = true },
                new("plate", size: new(200, 120))
                {
                    new Panel { Title = "Thick" },
                    new("medal", at: new(-40, -16), size: new(70, 70)) { new Icon("medal"), new Relief { Depth = 14 } },
                    new("flat", at: new(40, -16), size: new(70, 70)) { new Icon("medal") },
                },
            },
        },
        new UiObject("canvas")
        {
            new Canvas(),
            new("card", Anchor.BottomRight, at: new(-40, 40), size: new(420, 300))
            {
                new Panel { Title = "A camera's picture" },
                new("picture", at: new(0, -16), size: new(380, 230)) { new PictureView { Picture = Portrait } },
            },
            Enumerable.Range(0, 4).Select(phase => Sheet($"{phase * 25} %", phase * 0.25f, new(-530 + phase * 210, 200))),
            new("greys", Anchor.BottomLeft, at: new(40, 60), size: new(380, 100)) { new Row(), Grey(0), Grey(0.5f), Grey(1) },
            new("scaled", Anchor.BottomLeft, at: new(470, 60), size: new(130, 100), scale: 1.5f) { new Button(Tone.Yellow) { Icon = "key", Text = "Crisp" } },
        },
    };

    /// <summary>
    /// Shows one moment of the fold, with part from 0 to 0.75 in steps of a quarter. Phase 2 has
    /// its centre at (-110, 200) and is half folded towards (-110, -30).
    /// </summary>
    static UiObject Sheet(string text, float part, Vector2 at)
    {
        // Panel, icon and text share this one finish, so they bend as a single sheet. Its area is
        // 190 by 210, a little more than the sheet's 180 by 200, and is placed by the same point
        // as the sheet; move one and the other must follow.
        var fold = new FoldFinish { Sheet = Area.Around(at, new(190, 210)) };
        fold.FoldInto(at - new Vector2(0, 230), part);
        return new("sheet", at: at, size: new(180, 200))
        {
            new Panel { Title = "Folded", Finish = fold },
            new("icon", at: new(0, -6), size: new(90, 90)) { new Icon("trophy") { Finish = fold } },
            new("text", Anchor.Bottom, at: new(0, 12), size: new(150, 24)) { new Label(text, TextStyles.Caption) { Finish = fold } },
        };
    }

    /// <summary>
    /// Gives each icon a finish of its own, as the greyness differs: 0, 0.5 and 1 in the row.
    /// </summary>
    static UiObject Grey(float greyness) => new("grey", size: new(90, 90)) { new Icon("gift") { Finish = new() { Greyness = greyness } } };
}
