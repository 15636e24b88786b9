using Game.Combat.Projectiles;

namespace Game.Battlefield.Scenery;

/// <summary>Makes a great toy soft and alive: it breathes, and is pressed down when a shell bursts on it. <see cref="Stand"/> puts such a toy into a tree.</summary>
sealed class Lively : Component
{
    /// <summary>How much it grows with a breath, as a share of its height, and the seconds that one takes.</summary>
    const float Breath = 0.012f, Pause = 3.2f;

    /// <summary>How far from it a shell may burst and still press it, in metres; and how hard it does, in heights per second.</summary>
    const float Skin = 0.6f, Blow = 1.9f;

    Spring pressed = new(230, 6);
    Bounds room = Bounds.None;
    Vector3 size;
    float ahead;

    /// <summary>Stands a model up that lives.</summary>
    /// <param name="habit">What it does over and over, if it does anything.</param>
    /// <param name="foot">How large it is on the ground, in metres, if it is much wider above: then only that is in its shade.</param>
    public static SceneObject Stand<TModel>(Clip? habit = null, Vector2? foot = null) where TModel : Model, new()
    {
        var look = Model.Of<TModel>().Stand();
        look.Add(new Lively());
        look.Add(new ToyShade { Foot = foot });
        if (habit != null)
            look.Add(new ClipPlayer { Clips = [habit], PlaysAtOnce = true });
        return look;
    }

    protected override void OnCreate()
    {
        size = Object.LocalScale;
        ahead = Object.Position.X; // no two breathe together
    }

    protected override void OnEnable() => CommandAbleExplosionObject.onCommandableObjectExplod += Feel;
    protected override void OnDisable() => CommandAbleExplosionObject.onCommandableObjectExplod -= Feel;

    protected override void OnUpdate()
    {
        if (!Screen.IsWatched)
            return;
        pressed.Follow(0, Time.Delta);
        var taller = Breath * MathF.Sin((float)((Time.Now + ahead) % Pause) / Pause * MathF.Tau) + pressed.Value;
        Object.LocalScale = size * new Vector3(1 - taller / 2, 1 + taller, 1 - taller / 2);
    }

    void Feel(CommandAbleExplosionObject shell)
    {
        if (!Screen.IsWatched)
            return;
        if (room.IsNone)
            room = ModelView.RoomOf(Object);
        if (Vector3.Distance(Vector3.Clamp(shell.Object.Position, room.Min, room.Max), shell.Object.Position) < Skin)
            pressed.Push(-Blow);
    }
}
