using Game.Battlefield.Props;
using Game.Presentation.Audio;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Where a monster of the moat lives. It counts the shells of players, swells with each, gets red with anger, and looks at who has fired it.</summary>
sealed class MoatMonsterPlace : VComponent
{
    /// <summary>How many shells make it blow.</summary>
    public const int Shells = 3;

    /// <summary>How much larger its head gets before it blows, and how fast it trembles then, in radians per second.</summary>
    const float Swelling = 0.3f, Tremble = 34;

    /// <summary>Degrees by which it lowers its head then: else it would look up at the sky.</summary>
    const float Nod = 30;

    /// <summary>Metres: where its mouth is, above its neck and before it.</summary>
    const float MouthHeight = 1.9f, MouthAhead = 2.6f;

    /// <summary>By how much its flame flickers, and how fast, in radians per second.</summary>
    const float Flicker = 0.07f, Haste = 13;

    static readonly Color Anger = Color.Hex(0xFF8A6A);

    Spring swollen = new(60, 7);

    public required SceneObject Neck { get; init; }

    /// <summary>What it toasts with as long as nobody has made it cross: water comes out there, too.</summary>
    public required SceneObject Flame { get; init; }

    /// <summary>Feels the shells.</summary>
    public required Fragile Skin { get; init; }

    public required Curious Eyes { get; init; }
    public required Tally Tally { get; init; }

    /// <summary>Shows what it is about. Call it each frame, after its own curiosity has turned it.</summary>
    /// <param name="target">Where it wants to blow.</param>
    /// <param name="turned">How far it has turned there, from 0 to 1.</param>
    public void Pose(bool isInhaling, Vector3 target, float turned)
    {
        swollen.Follow(isInhaling ? 1 : (float)Skin.Felt / Shells, Time.Delta);
        var puff = Math.Max(-0.3f, swollen.Value);
        Neck.LocalScale = new Vector3(1 + Swelling * puff, 1 + 0.3f * Swelling * puff, 1 + Swelling * puff) * (1 + 0.02f * puff * MathF.Sin((float)(Time.Now % 60) * Tremble));
        var skin = Neck.Get<ModelView>();
        skin.Color = Color.Lerp(Color.White, Anger, Math.Clamp(puff, 0, 1)) with { A = skin.Color.A };
        Flame.LocalScale = new(Math.Max(0.01f, (1 - turned) * (1 + Flicker * MathF.Sin((float)(Time.Now % 60) * Haste))));
        if (turned > 0)
            Neck.Rotation = Quaternion.Slerp(Neck.Rotation, Space.Look((target - Neck.Position) with { Y = 0 }) * Space.Turn(Nod, 0), Ease.Smooth(turned));
    }

    public void Spout(Vector3 target)
    {
        var way = (target - Neck.Position) with { Y = 0 };
        var spout = Template.Make("Effects/Moat/spout", at: Neck.Position + way.Normalised() * MouthAhead + new Vector3(0, MouthHeight, 0));
        spout.Rotation = Space.Look(way);
    }

    protected override void OnEnable()
    {
        Skin.Struck += Feel;
        Skin.Broken += Feel;
    }

    protected override void OnDisable()
    {
        Skin.Struck -= Feel;
        Skin.Broken -= Feel;
    }

    void Feel()
    {
        if (!Config.activateFX)
            return;
        swollen.Push(5);
        Eyes.Heed(-Skin.Blow);
        Tally.Show(Skin.Felt, Shells);
        BattlefieldSounds.Gurgle.PlayAt(Object.Position, pitch: 0.8f + 0.2f * Skin.Felt);
    }
}
