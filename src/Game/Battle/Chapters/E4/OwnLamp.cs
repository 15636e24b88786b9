using Game.Combat;

namespace Game.Battle.Chapters.E4;

/// <summary>Hangs above the player wherever he drives: he finds his tank in the dark, and nobody else sees it.</summary>
sealed class OwnLamp : VComponent
{
    /// <summary>Metres.</summary>
    const float Height = 3;

    protected override void OnLateUpdate()
    {
        if (BaseCampObject.localCampObject is { } player)
            Object.Position = player.Object.Position + new Vector3(0, Height, 0);
    }
}
