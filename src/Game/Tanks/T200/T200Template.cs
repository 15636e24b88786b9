/*
 * Puts the T200 together: Arm makes the howitzer turret from the model's parts, and Skills gives
 * LuckyStrike that turret and a Folding that plays the spin. Stops sets the time for both sides of
 * the show, the leaves in MakeSpin and the sounds in the cues, so that they stay in step. The part
 * names must match those that T200Model draws.
 */
using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.T200;

/// <summary>The Clover reaches whoever hides and, when luck is with it, whoever does not.</summary>
[Resource("0Tanks/T200")]
sealed class T200Template : TankTemplate<T200Model, T200Tank>
{
    static readonly MuzzleFire Fire = new()
    {
        Size = 1.15f, Length = 1.3f, Petals = 8, Spread = new(25, 60), Smoke = 16, Drift = new(0, 36), Sparks = 8, Kick = 1.2f,
    };

    /// <summary>Seconds at which the leaves lie still again, one after another. With the last one the gun drops.</summary>
    static readonly float[] Stops = [0.42f, 0.52f, 0.62f, 0.78f];

    /// <summary>
    /// MakeSpin reads Stops, so this field has to come after it.
    /// </summary>
    static readonly Clip Spin = MakeSpin();

    protected override Vector3 Tower => new(1.42f, 0.36f, 1.42f);

    protected override BaseTurret Arm(SceneObject turret) => new T200Turret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        launchSound = GunSounds.Howitzer,
        baseFX = turret.Fires("gun", Fire, seconds: 0.6f),
    };

    /// <summary>
    /// The first three stops clack, at 0.42, 0.52 and 0.62 s; the last, at 0.78 s, brings the ding
    /// and the Jackpot effect. Arm's turret must already be below the stand, or Gun would be null.
    /// </summary>
    protected override Skill[] Skills(SceneObject stand) => [new LuckyStrike
    {
        Gun = stand.FindBelow<T200Turret>()!,
        Folding = stand.Add(new Folding
        {
            Clip = Spin,
            Cues =
            [
                new(0, T200Sounds.Reels, Bump: 0.7f),
                .. Stops[..^1].Select(static time => new Cue(time, FoldSounds.Clack)),
                new(Stops[^1], T200Sounds.Ding, Jackpot.Path, "turret", Bump: 2),
            ],
            CuesBack = [new(0, T200Sounds.Reels, Bump: 0.7f), new(0.6f, FoldSounds.Clack), new(0.95f, FoldSounds.Clack)],
        }),
    }];

    /// <summary>The leaves are thrown up, and each lands with its golden side up.</summary>
    static Clip MakeSpin()
    {
        const float Start = 0.1f, Height = 0.75f, Raised = -15, Level = 45;
        var drop = Stops[^1];
        // The model's gun points 45 degrees up, so a turn of Level lays it flat. It rises by 15,
        // waits, falls to 47 just as the last leaf lands, springs back to 38 and settles at 45.
        var clip = new Clip("spin").Turn("gun", ease: Ease.In, keys:
        [
            (0, default), (0.25f, new(Raised, 0, 0)), (drop - 0.14f, new(Raised, 0, 0)),
            (drop, new(Level + 2, 0, 0)), (drop + 0.07f, new(Level - 7, 0, 0)), (1, new(Level, 0, 0)),
        ]);
        // Whole-number division makes i / 2 * 2 come to 0, 0, 2, 2: the leaves turn by 540, 540,
        // 900 and 900 degrees. An odd number of half turns is what leaves the gold on top.
        for (var i = 0; i < Stops.Length; i++)
        {
            // Longer flights go higher: 0.32 s gives about 0.42 m, and 0.68 s about 0.62 m. Throw
            // leaves out its own starting point, hence the key at Start; its last key is at height
            // 0, where the small second hop begins.
            var flight = Stops[i] - Start;
            clip.Move($"leaf {i}", [(Start, default), .. Throw(Start, flight, Height * MathF.Sqrt(flight)), .. Throw(Stops[i], 0.1f, 0.05f)], Ease.Linear)
                .Turn($"leaf {i}", [(Start, default), (Stops[i], new(0, 0, 180 * (3 + i / 2 * 2)))], Ease.Linear);
        }
        return clip;
    }

    /// <summary>How something that is thrown rises and falls.</summary>
    static IEnumerable<(float Time, Vector3 By)> Throw(float start, float seconds, float height) =>
        from step in Enumerable.Range(1, 6)
        let share = step / 6f
        select (start + seconds * share, new Vector3(0, 4 * height * share * (1 - share), 0));
}
