using Game.Battle.Levels;
using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E5;

/// <summary>Deep paint in the player's own blue: the mouth of a portrait on the floor. When he drives through it, he has <see cref="WetPaint"/>. It knows whom that hits.</summary>
sealed class PaintPool : VComponent
{
    /// <summary>A side that is neither theirs nor nobody's.</summary>
    public const int Blue = 3;

    /// <summary>How near one is to its middle when one is in it, in metres.</summary>
    const float Near = 2;

    Spring slosh = new(90, 4);
    SceneObject paint = null!;
    bool isIn;

    public static SceneObject Build(Vector3 at) => new("paint pool", at)
    {
        Model.Of<SelfPortraitModel>().Stand(),
        new PaintPool(),
        new TinDucks(),
    };

    protected override void OnStart()
    {
        paint = Object.Part("paint");
        foreach (var foe in Foes.Alive.ToArray())
            foe.onSerGetDamageFromSource += source => Paint(foe, source);
    }

    protected override void OnFixedUpdate()
    {
        var wasIn = isIn;
        isIn = false;
        if (NetTankBody.Player is not { } player)
            return;
        if (player.teamID != Blue)
            player.teamID = Blue;
        isIn = Vector3.Distance(player.Object.Position, Object.Position) < Near;
        if (!isIn)
            return;
        if (!wasIn)
            Splash();
        (player.Object.Find<WetPaint>() ?? player.Object.Add(new WetPaint())).Refill();
    }

    protected override void OnLateUpdate()
    {
        slosh.Follow(0, Time.Delta);
        paint.LocalScale = new(1 + 0.12f * slosh.Value, 1, 1 - 0.12f * slosh.Value);
    }

    /// <summary>Somebody has come into it.</summary>
    public void Splash()
    {
        slosh.Push(9);
        PaintSplat.At(Object.Position + new Vector3(0, 0.3f, 0));
        BattlefieldSounds.Splash.PlayAt(Object.Position, pitch: 0.8f);
    }

    /// <summary>Who is the last of his side has nobody to turn against, and stays as he is.</summary>
    static void Paint(NetTankBody foe, SceneObject? source)
    {
        if (foe.hp > 0 && foe.teamID != Blue && source.Alive()?.Find<WetPaint>() is { } paint && Turncoat.HasFriends(foe) && paint.Use())
            foe.Object.Add(new Turncoat());
    }
}
