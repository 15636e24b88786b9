using Game.Battlefield.Props;

namespace Game.Battlefield.Ballroom;

/// <summary>A pink or a blue pawn. Behind him one stands in the shade.</summary>
[Resource("Props/Guest")]
sealed class GuestTemplate : TemplateTable<int>
{
    protected override IReadOnlyDictionary<string, int> Rows => new Dictionary<string, int> { ["Pink"] = 1, ["Blue"] = -1 };

    protected override SceneObject Build(string name, int side) => new(name)
    {
        new Obstacle { Size = new(1.5f, 2.2f, 1.5f) },
        new("look", out var look) { new GuestModel(isPink: side > 0).Stand() },
        new Guest { Look = look, Side = side },
    };
}
