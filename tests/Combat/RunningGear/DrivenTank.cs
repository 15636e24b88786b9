using Game.Combat;

namespace Tests.Combat.RunningGear;

/// <summary>A tank that drives when a test says so: on its place, as if the ground moved.</summary>
sealed class DrivenTank : NetTankBody
{
    /// <summary>1 forwards, -1 backwards, 0 not at all.</summary>
    public int Way { get; set; }

    public override void MFixedUpdate()
    {
        IsMoving = Way != 0;
        if (IsMoving)
            TellMove(Vector2.UnitY, Way > 0);
    }

    /// <summary>Puts one into the scene, with the looks of a model.</summary>
    public static DrivenTank Put(SceneObject looks)
    {
        var tank = new DrivenTank { invincible = false };
        Scene.Active.Add(new SceneObject("tank") { new NetObject(), tank, looks });
        return tank;
    }
}
