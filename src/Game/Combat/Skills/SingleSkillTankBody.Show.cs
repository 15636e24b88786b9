namespace Game.Combat.Skills;

// How the garage shows the skill.
public abstract partial class SingleSkillTankBody
{
    /// <summary>Whether the skill is being shown.</summary>
    public bool showingTransform { get; protected set; }

    /// <summary>Lets one see what the skill looks like.</summary>
    public virtual void ShowTransformFX() => showingTransform = true;

    /// <summary>Ends that, and folds everything up again.</summary>
    public virtual void ResetAnimation()
    {
        showingTransform = false;
        foreach (var player in Object.FindAllBelow<ClipPlayer>(inactive: true))
        {
            player.Stop();
            player.ResetToStart();
        }
        StopRoutines();
    }

    /// <summary>It has been shown after so many seconds.</summary>
    protected void SetShowedAfterSecond(float t) => DelayAction(t, () => showingTransform = false);
}
