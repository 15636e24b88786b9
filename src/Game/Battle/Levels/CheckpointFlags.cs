using Game.Presentation.Audio;

namespace Game.Battle.Levels;

/// <summary>Runs the flags of a checkpoint up when the player reaches it: he sees that he will come back here.</summary>
public sealed class CheckpointFlags : Component
{
    /// <summary>How large a flag is that has been lowered.</summary>
    const float Furled = 0.25f;

    Spring rise = new(70, 9);
    bool isUp;

    public required SceneObject[] Flags { get; init; }

    public void Raise()
    {
        if (isUp)
            return;
        isUp = true;
        BattlefieldSounds.FlagsUp.PlayAt(Object.Position);
        foreach (var flag in Flags)
            Template.Make("Lessons/Confetti", at: Scene.Active.PointToLocal(flag.Position));
    }

    protected override void OnCreate() => Show();

    protected override void OnUpdate()
    {
        if (!isUp || rise.Value == 1)
            return;
        rise.Follow(1, Time.Delta);
        Show();
    }

    void Show()
    {
        foreach (var flag in Flags)
        {
            flag.LocalPosition = flag.LocalPosition with { Y = 0.22f + CheckpointModel.Up * rise.Value };
            flag.LocalScale = new(float.Lerp(Furled, 1, Math.Clamp(rise.Value, 0, 1.2f)));
        }
    }
}
