using Game.Combat.Projectiles;
using Game.Combat.Skills;

namespace Game.Tanks.GatherTank;

/// <summary>The music of the Gramophone runs down, and every shell in the air stops to listen, and drops: those of friends too.</summary>
public sealed class KineticGather : Skill<Nothing>
{
    /// <summary>Seconds of silence.</summary>
    const float Silence = 1;

    /// <summary>How the horn opens.</summary>
    public required Folding Horn { get; init; }

    /// <summary>Whether the record stands still.</summary>
    public bool IsSilent { get; private set; }

    protected override Nothing Aim(Vector2 touch) => default;

    protected override void Do(in Nothing order) => Run(Gather());

    IEnumerator<Wait> Gather()
    {
        IsSilent = true;
        try
        {
            yield return Wait.Seconds(Horn.Play(true));
            foreach (var shell in FlyerExplosionObject.IShellPool)
                Stop(shell);
            yield return Wait.Seconds(Silence);
            Horn.Play(false);
        }
        finally
        {
            IsSilent = false;
        }
    }

    static void Stop(IShell shell)
    {
        if (shell.Exploded)
            return;
        shell.LoseKinetic();
        if (Config.activateFX)
            Template.Make(Hush.Path, at: shell.MyTransform.Position);
    }
}
