using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E8.Music;

/// <summary>One of those that all want when the music stops. It hops and shines as long as it is free.</summary>
sealed class Chair : Component
{
    /// <summary>So near its middle one sits, in metres.</summary>
    const float Near = 1.3f;

    /// <summary>Metres that it hops, and hops per second.</summary>
    const float Hop = 0.22f, Pace = 2.5f;

    static readonly Color Free = Color.Hex(0xFFD25A), Own = Color.Hex(0x4FA8FF), Taken = Color.Hex(0xFF5A3C);

    /// <summary>How near somebody presses its seat down, in metres.</summary>
    const float Pressed = 2.3f;

    Spring squash = new(160, 8), seat = new(240, 24);

    public required SceneObject Look { get; init; }
    public required SceneObject Back { get; init; }
    public required Decal Shine { get; init; }

    /// <summary>Whether it is quiet, and everybody looks for one.</summary>
    public bool IsWanted { get; set; }

    /// <summary>Who sits on it.</summary>
    public BaseLifeObject? Sitter { get => field.Alive(); private set; }

    public Vector3 Place => Object.Position;

    /// <param name="yaw">Where its back is.</param>
    public static SceneObject Build(Vector3 at, float yaw) => new("chair", at: at, turn: new(0, yaw, 0))
    {
        new SceneObject("look", out var look) { Model.Of<ChairModel>().Stand() },
        new SceneObject("back", out var back, at: new(0, 0, ChairModel.Width / 2 + 0.1f)) { new Obstacle { Size = new(ChairModel.Width, ChairModel.Back, 0.3f) } },
        new SceneObject("shine", at: new(0, 0.06f, 0)) { new Decal { Size = new(5.4f, 5.4f), Softness = 0.5f }.As(out var shine) },
        new Chair { Look = look, Back = back, Shine = shine },
    };

    /// <summary>First come, first served.</summary>
    public void Seat(BaseLifeObject who)
    {
        Sitter = who;
        squash.Push(-9);
        PartySounds.Cushion.PlayAt(Place);
    }

    public bool IsReached(BaseLifeObject who) => Vector3.Distance(who.Object.Position, Place) < Near;

    public void GetUp() => (Sitter, IsWanted) = (null, false);

    /// <summary>Somebody is out, and so is a chair.</summary>
    public void Leave()
    {
        Back.Get<Obstacle>().Vanish();
        Template.Make("Effects/Dust", at: Scene.Active.PointToLocal(Place));
        Object.Destroy();
    }

    protected override void OnUpdate()
    {
        squash.Follow(0, Time.Delta);
        var hop = IsWanted && Sitter == null ? MathF.Abs(MathF.Sin(MathF.PI * Pace * (float)(Time.Now % 60))) : 0;
        Look.LocalPosition = new(0, Hop * hop, 0);
        Look.LocalScale = new(1, 1 + squash.Value * 0.3f, 1);
        seat.Follow(Foes.Alive.Append(BaseCampObject.localCampObject).Any(who => who != null && Vector3.Distance(who.Object.Position, Place) < Pressed) ? -ChairModel.Seat : 0, Time.Delta);
        Look.Part("seat").LocalPosition = new(0, seat.Value, 0);
        Shine.IsEnabled = IsWanted;
        Shine.Color = (Sitter == null ? Free : Sitter == BaseCampObject.localCampObject ? Own : Taken).Fade(0.55f + 0.3f * hop);
    }
}
