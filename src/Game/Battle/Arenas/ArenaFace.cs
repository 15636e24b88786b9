using Game.Data.Scenes;
using Game.Showcase;

namespace Game.Battle.Arenas;

/// <summary>What a card tells of an arena: how it looks, what it is called, and how one fights there.</summary>
static class ArenaFace
{
    /// <param name="card">The size of the key on which all this stands.</param>
    public static UiObject[] Build(string scene, Vector2 card) =>
    [
        Photo.Build(scene, new(0, -8), card - new Vector2(14, 66), out _),
        new("title", Anchor.Bottom, at: new(0, 30), size: new(card.X - 20, 26)) { new Label { Key = ArenaNames.KeyOf(scene), Style = TextStyles.Caption, Shrinks = true } },
        new("rules", Anchor.Bottom, at: new(0, 9), size: new(card.X - 20, 20)) { new Label { Key = ArenaNames.ModeOf(scene), Style = TextStyles.Detail, Shrinks = true } },
        new("sign", Anchor.TopLeft, at: new(14, -14), size: new(40))
        {
            new Box(Tone.Slate.Chip, 12),
            new("icon", size: new(30)) { new Icon(ArenaNames.SignOf(scene)) },
        },
    ];
}
