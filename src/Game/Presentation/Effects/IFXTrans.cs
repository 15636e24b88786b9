namespace Game.Presentation.Effects;

/// <summary>What has a place of its own for the effects that follow it, such as the tail of a missile.</summary>
public interface IFXTrans
{
    SceneObject FXTrans { get; }
}
