/*
 * Holds a fighter's whole repertoire as data and hands it to the base class through overrides.
 * Each beat's first number is the wait since the beat before, so a blow lands at the sum of the
 * waits up to it. MoveClips builds one clip for each move from these same beats, which keeps
 * picture and timing together. The golden move must stay last in All, because KongFuTankTemplate
 * unfolds the turret with the last of Clips and sets its sound cues at fixed seconds of it. Clips
 * must also stay below the fields it reads, since static initialisers run from top to bottom.
 */
using static Game.Tanks.KongFuTank.KongFuPunchFXSize;
using static Game.Tanks.KongFuTank.PunchColor;
using static Game.Tanks.KongFuTank.Trick;

namespace Game.Tanks.KongFuTank;

/// <summary>The moves of the Wooden Fighter. Keys are w up, s down, a left and d right.</summary>
public sealed class KongFu_YongChun : BaseKongFu
{
    /// <summary>
    /// The waits add up to blows at 0.1865, 0.3865 and 0.5865 seconds, and with the rest the move
    /// takes 0.7865. In the clip the right fist begins and the sides alternate. KongFuTankTurret
    /// reckons with 0.2 seconds to the first punch, so a change to the first wait concerns that
    /// figure too.
    /// </summary>
    static readonly Move Plain = new("", "KF_YONGCHUN_DORSAK", White, [new(0.1865f, Force: 1), new(0.2f, Force: 1), new(0.2f, Force: 1)]) { Rest = 0.2f };

    /// <summary>
    /// Blows land at 0.286, 0.652, 1.085 and 1.485 seconds, and the rest ends at 1.685, just after
    /// the defence of 1.666 runs out. Both wide blows wait less than the 0.4 seconds that MoveClips
    /// asks for a full spin, so he only swings. As it stops shells, IsCounter is false in spite of
    /// the defence.
    /// </summary>
    static readonly Move SpreadWings = new("", "spread_wing_block_damage_reduction", White,
        [new(0.286f, Wide, 0.2f), new(0.366f, Wide, 0.2f), new(0.433f, Force: 0.2f), new(0.4f, Force: 0.2f)])
    { Rest = 0.2f, Dash = (0.4f, 1.2f), StopsShells = true, Defence = (0.6f, 1.666f) };

    /// <summary>As they lie on the panel.</summary>
    public static readonly Move[] All =
    [
        new("sdsd", "sun_character_punch_combo", Red,
            [new(0.1865f, Force: 0.8f), new(0.2f, Force: 0.8f), new(0.1665f, Force: 0.7f), new(0.1665f, Force: 0.7f), new(0.1333f, Force: 0.6f),
            new(0.1333f, Force: 0.6f), new(0.1333f, Force: 0.5f), .. Enumerable.Repeat(new Beat(0.1f, Force: 0.5f), 9)])
            { Sign = "wp_KF_YONGCHUN_DORSAK", Rest = 0.1f, Dash = (1, 1.5f), StopsShells = true },
        new("sasd", "inch_punch_close_range_damage", Red, [new(0.333f, Wide, 1), new(0.533f, Wide, 1), new(0.466f, Wide, 3)])
            { Sign = "hit_blast", Rest = 0.4f, Dash = (0.4f, 0.8f), StopsShells = true },
        new("ad", "standard_finger_percentage_damage", Red, [new(0.2f, Long, 0.3f, Share), new(0.4f, Long, 0.3f, Share), new(0.5f, Long, 0.3f, Share)])
            { Sign = "hit_crit", Rest = 0.4f, Dash = (0.4f, 0.8f), StopsShells = true },

        new("wsd", "wing_hand_thrust_slow", Yellow, [new(0.2f, Wide, 0.5f, SpeedDown), new(0.5333f, LongWide, 1, SpeedDown)]) { Sign = "BuffSpeed", Rest = 0.4f },
        new("asd", "neck_killing_hand_turning_failure", Yellow, [new(0.2f, Wide, 0.5f, ApplyRotateLimit), new(0.9f, LongWide, 1, ApplyRotateLimit)])
            { Sign = "BuffRotateLimit", Rest = 0.4f },
        new("sad", "spread_strike_attack_disabled", Yellow, [new(0.3f, Wide, 0.5f, ApplyFireLimit), new(0.9f, LongWide, 1, ApplyFireLimit)])
            { Sign = "BuffFireLimit", Rest = 0.4f },

        new("awd", "step_in_pushing_palm_jump", Blue, [new(0.4f, Force: 1), new(0.4f, Trick: Leap), new(0.4f, Force: 2)])
            { Sign = "BuffSpring", Rest = 0.4f, Dash = (0.2f, 0.2f) },
        new("sa", "wing_chun_listening_bridge_detect", Blue, [new(0.4f, ShortWide, Trick: Listen)]) { Sign = "eye", Rest = 0.8f },
        new("wa", "tied_hand_straight_punch_block_damage_bonus", Blue, [new(0.4f, Force: 0.5f), new(0.4f, Force: 0.5f), new(0.4f, LongWide, 1, StrikeBack)])
            { Sign = "BuffCounter", Rest = 0.4f, Defence = (0.2f, 2) },

        new("was", "double_char_yang_horse_immune_damage", Green, [new(0.4f, ShortWide)]) { Sign = "shield", Rest = 1, Defence = (0, 2.2f) },
        new("wds", "double_blocking_hands_heal_on_hit", Green, [new(0.4f, ShortWide)])
            { Sign = "BuffHealth", Rest = 0.8f, Defence = (0.2f, 2), DefenceWhenHurt = -0.6f },
        new("sasa", "cross_hands_press_palm_heal", Green, [new(0.6f, ShortWide, Trick: Heal), new(1, ShortWide, Trick: Heal)]) { Sign = "heal", Rest = 1 },

        new("asdasd", "wing_chun_ultimate", Gold,
            [new(0.1667f, Force: 0.6f), new(0.1667f, Force: 0.6f), new(0.1333f, Force: 0.6f), .. Enumerable.Repeat(new Beat(0.1f, Force: 0.6f), 3),
            new(0.1333f, Wide, 0.5f), new(0.2334f, Wide, 0.5f), new(0.4666f, Force: 0.6f), new(0.3333f, Force: 0.6f), new(0.1334f, Force: 0.6f),
            .. Enumerable.Repeat(new Beat(0.1f, Force: 0.6f), 3), new(0.1666f, Force: 1), new(0.2666f, LongWide, 1), new(0.3334f, LongWide, 1),
            new(0.3334f, LongWide, 1), new(0.5f, LongWide, 1), new(0.2f, Long, 3)])
            { Sign = "star", StopsShells = true, Defence = (0.6f, 4.17f) },
    ];

    public override ExplosionObjectType MyExplosionObjectType => ExplosionObjectType.KF_YONGCHUN_DORSAK;
    /// <summary>
    /// Hands out the shared array itself, not a copy: writing to an entry would change the move for
    /// all fighters of this kind.
    /// </summary>
    public override Move[] Moves => All;
    protected override Move BaseAttack => Plain;
    /// <summary>
    /// Like the plain punches it has no keys and is missing from Moves, so the base class gets it
    /// only through this override.
    /// </summary>
    protected override Move ComboStartingPunch => SpreadWings;

    /// <summary>How it stands, and all its moves. The last is the golden one.</summary>
    public static Clip[] Clips { get; } = [MoveClips.Idle, .. ((Move[])[Plain, SpreadWings, .. All]).Select(MoveClips.Of)];
}
