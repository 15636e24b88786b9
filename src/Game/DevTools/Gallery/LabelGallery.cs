/*
 * Shows the labels of the garage beside the home stage, with the turntable and the buttons to
 * switch tanks on the same canvas. Words and Row make the widgets of one line and pass them to a
 * callback, which gives back the component that is to fill them. LockOver instead follows an
 * object of the stage, the one that holds the ShowSingleTankController.
 */
using Game.Garage.Home;
using Game.Net;
using Game.Showcase;
using Game.Showcase.Labels;

namespace Game.DevTools.Gallery;

/// <summary>All labels that follow the tank on the stand, with a stand to try them at.</summary>
[Resource("Gallery/Labels")]
sealed class LabelGallery : Template
{
    protected override SceneObject Build(string name)
    {
        // This stays first, so that the stage and the labels are built for a player who is logged
        // in.
        HomeGallery.LogIn();
        // The stage is kept in a variable because it is used twice: as a child of the scene, and
        // to find the target of the lock. A stage without a ShowSingleTankController makes Build
        // fail there.
        var stage = HomeStage.Build();
        return new(name)
        {
            new Photographer(),
            stage,
            new UiObject("canvas")
            {
                new Canvas(),
                Turntable.Build(),
                SwitchTankButton.Build(left: true, -260),
                SwitchTankButton.Build(left: false, 260),
                new("labels", Anchor.TopLeft, at: new(16, -16), size: new(330, 0))
                {
                    new Panel { Key = "garage" },
                    new Column { Hugs = true, Margin = 16, Gap = 6 },
                    new("room for the title", size: new(0, 34)),
                    Words(34, static words => new TankNameText { localize = words }),
                    Words(60, static words => new TankDescriptionText { localize = words }),
                    Row("level", static (text, icon) => new TankLevelUI { levelText = text, lockImage = icon }),
                    Row("not his", static (_, icon) => new TankLockUI { lockImage = icon.Object }),
                    Row("his", static (_, icon) => new TankLockUI { lockImage = icon.Object, reverse = true }),
                    Row("universal parts", static (text, _) => new TankExchangeCommonComponentUI { countText = text }),
                },
                TankCard.Build(),
                LockOver(stage.FindBelow<ShowSingleTankController>()!.Object),
            },
        };
    }

    static UiObject Words(float height, Func<UILocalize, Component> follow)
    {
        // The same UILocalize goes onto the object beside its label and into the follower. With a
        // second one, the follower would write to a component that has no label.
        var words = new UILocalize();
        return new("words", size: new(298, height)) { new Label("", TextStyles.Name) { Wraps = true, Shrinks = true, Align = Anchor.Left }, words, follow(words) };
    }

    static UiObject Row(string what, Func<Label, Icon, Component> follow)
    {
        // Both widgets exist before the tree, so that the callback gets the very ones the row
        // shows; it may ignore either. The text ends 40 from the right edge, which leaves 8
        // between it and the icon of 32.
        var (text, icon) = (new Label("", TextStyles.Name) { Align = Anchor.Right }, new Icon("lock"));
        return new(what, size: new(298, 34))
        {
            new("what", Anchor.Left, size: new(160, 28)) { new Label(what, TextStyles.Detail) { Align = Anchor.Left } },
            new("text", Anchor.Right, at: new(-40, 0), size: new(90, 28)) { text },
            new("icon", Anchor.Right, size: new(32)) { icon },
            follow(text, icon),
        };
    }

    /// <summary>It goes with the first cube.</summary>
    static UiObject LockOver(SceneObject thing) => new("info", size: new(60))
    {
        new("lock", out var mark, size: new(60)) { new VController().As(out var tween), new VAlpha(), new Icon("lock") },
        new TankHomeUI { target = thing, typeString = S.cube, yOffset = 60, lockImageUI = mark, lockTween = tween },
    };
}
