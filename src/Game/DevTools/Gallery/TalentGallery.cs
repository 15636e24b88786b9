using Game.Garage.Talents;

namespace Game.DevTools.Gallery;

/// <summary>The screen with a tank's talents, and two trees to try it with.</summary>
[Resource("Gallery/Talents")]
sealed class TalentGallery : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new UiObject("canvas")
        {
            new Canvas(),
            new("ground", Anchor.Fill) { new Backdrop() },
            TalentPanel.Build(out var talents),
            new("samples", Anchor.BottomRight, at: new(-24, 24), size: new(340, 60))
            {
                new Row { Gap = 12 },
                new("first", size: new(164, 56)) { new Button { Text = "Large", Clicked = talents.InitByJson1 } },
                new("second", size: new(164, 56)) { new Button { Text = "Small", Clicked = talents.InitByJson2 } },
            },
            new Opener { Talents = talents },
        },
    };

    sealed class Opener : Component
    {
        public required TankTalentNodeController Talents { get; init; }

        protected override void OnStart() => Talents.InitByJson1();
    }
}
