/*
 * Remembers place and scale of the models that have no other model above them, then blends each
 * from the object's position at scale zero to those.
 */
namespace Game.Framework.Tweens;

/// <summary>Lets the models below its object fly out of it into their places.</summary>
public sealed class VUIRealObjectsScale : VBase
{
    List<(SceneObject Object, Vector3 Place, Vector3 Scale)>? models;

    public override void Play(bool forward)
    {
        // Recorded at the first play alone, since a later one could find the models in mid-flight.
        models ??= [.. Object.FindAllBelow<ModelView>(inactive: true).Select(view => view.Object)
            .Where(model => model.Parent?.FindAbove<ModelView>() == null).Select(model => (model, model.LocalPosition, model.LocalScale))];
        base.Play(forward);
    }

    protected override void SetTrans(float value)
    {
        foreach (var (model, place, scale) in models ?? [])
            if (model.Alive() != null)
            {
                // The place is local to the parent, so converting it at each step follows a parent
                // that moves.
                model.Position = Vector3.Lerp(Object.Position, model.Parent!.PointToWorld(place), value);
                model.LocalScale = scale * value;
            }
    }
}
