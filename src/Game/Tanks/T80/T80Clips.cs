using Game.Combat.Skills;
using Game.Combat.Sounds;

namespace Game.Tanks.T80;

/// <summary>How the Rhino gets ready for whoever comes.</summary>
static class T80Clips
{
    /// <summary>Seconds at which its knees and its plates are there.</summary>
    const float Knees = 0.62f, Plates = 1.4f;

    /// <summary>Draws its gun in, kneels, pushes the other one out, and slams its plates together before its nose. Then its horn glows.</summary>
    public static Folding Kneel() => new()
    {
        Clip = Clip,
        Cues =
        [
            new(0, FoldSounds.Ratchet, Bump: 0.6f),
            new(Knees, T80Sounds.Snort, Snort.Path, "left nostril", Bump: 1.6f),
            new(Knees, Effect: Snort.Path, Part: "right nostril"),
            new(Knees + 0.02f, FoldSounds.Clack),
            new(Plates, T80Sounds.Slam, "Effects/Dust", Bump: 2),
            new(Plates + 0.15f, T80Sounds.Glow),
        ],
        CuesBack =
        [
            new(0.1f, T80Sounds.Snort, Snort.Path, "left nostril"),
            new(0.1f, Effect: Snort.Path, Part: "right nostril"),
            new(2.2f - Plates, FoldSounds.Clack),
            new(1.3f, FoldSounds.Ratchet),
            new(2.1f, FoldSounds.Clack, Bump: 0.8f),
        ],
    };

    static readonly Clip Clip = new Clip("kneel")
        .Move("gun", [(0, default), (0.3f, new(0, 0, -1.02f))], Ease.In)
        .Move("gun 2", [(0.7f, default), (1.1f, new(0, 0, 0.86f)), (1.2f, new(0, 0, 0.8f))], Ease.Out)
        .Move("front left", Knee)
        .Move("front right", Knee)
        .Move("back left", Rump)
        .Move("back right", Rump)
        .Turn("hull", [(0, default), (0.3f, new(-4, 0, 0)), (Knees, new(6, 0, 0))]) // where no springs carry it
        .Move("left plate", Slide(1), Ease.In)
        .Move("right plate", Slide(-1), Ease.In)
        .Turn("left plate", Close(1), Ease.In)
        .Turn("right plate", Close(-1), Ease.In)
        .Scale("embers", [(Plates + 0.15f, Vector3.One), (1.95f, new(1.32f, 1.1f, 1.32f)), (2.2f, new(1.26f, 1.08f, 1.26f))]);

    /// <summary>The ways of its springs: it rears up in front before it goes down.</summary>
    static (float, Vector3)[] Knee => [(0, default), (0.3f, new(0, 0.09f, 0)), (Knees, new(0, -0.13f, 0))];
    static (float, Vector3)[] Rump => [(0, default), (0.3f, new(0, -0.03f, 0)), (Knees, new(0, 0.05f, 0))];

    /// <summary>The way of a plate: it draws back, and then nothing stops it.</summary>
    static (float, Vector3)[] Slide(int right) =>
    [
        (0.9f, default), (1.2f, new(-0.05f * right, 0, -0.16f)),
        (Plates, new(0.02f * right, 0, 0.92f)), (Plates + 0.08f, new(0, 0, 0.84f)), (Plates + 0.16f, new(0.02f * right, 0, 0.88f)),
    ];

    static (float, Vector3)[] Close(int right) =>
    [
        (0.9f, default), (1.2f, new(0, -8 * right, 0)),
        (Plates, new(0, 32 * right, 0)), (Plates + 0.08f, new(0, 27 * right, 0)), (Plates + 0.16f, new(0, 30 * right, 0)),
    ];
}
