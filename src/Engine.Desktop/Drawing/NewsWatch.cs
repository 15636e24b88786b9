using Engine.Desktop.Effects;
using Engine.Desktop.Ui;

namespace Engine.Desktop.Drawing;

/// <summary>Finds out whether the next picture would show anything new, for a small part of what it would cost. Wind, waves and clouds do not count.</summary>
sealed class NewsWatch(UiPainter ui, EffectPainter effects)
{
    /// <summary>Pixels that a thing must have moved to be worth a picture.</summary>
    const float Notable = 1.5f;

    readonly List<(Matrix4x4 Place, int Look)> models = [];
    int rest;

    /// <param name="main">What the player sees of the scene, if there is any.</param>
    /// <returns>Whether there is something new since the last call that said so.</returns>
    public bool Look(View? main)
    {
        var sum = new HashCode();
        sum.Add(Screen.Size);
        sum.Add(Screen.Quality);
        foreach (var camera in Camera.All)
            sum.Add(HashCode.Combine(camera.Object.ToWorld, camera.FieldOfView, camera.FlatHeight, camera.Part, camera.IsBlurred, camera.BlurSize));
        foreach (var light in PointLight.All)
            sum.Add(HashCode.Combine(light.Object.Position, light.Strength));
        if (main is { } view && Time.Delta > 0) // in a pause they stand still, but for what nobody sees
            effects.AddTo(ref sum, view);
        ui.AddTo(ref sum, main);
        if (sum.ToHashCode() is var now && now == rest && AreKnown(main))
            return false;
        rest = now;
        models.Clear();
        foreach (var model in ModelView.All)
            models.Add((model.Object.ToWorld, LookOf(model)));
        return true;
    }

    bool AreKnown(View? main)
    {
        if (models.Count != ModelView.All.Count)
            return false;
        for (var i = 0; i < models.Count; i++)
        {
            var (place, look, model) = (models[i].Place, models[i].Look, ModelView.All[i]);
            if (look != LookOf(model) || place != model.Object.ToWorld && Way(model, place, main) > Notable)
                return false;
        }
        return true;
    }

    /// <summary>The pixels that the part of a model which has moved farthest has moved at most.</summary>
    static float Way(ModelView model, in Matrix4x4 before, View? main)
    {
        if (main is not { } view || (model.Shape as Mesh ?? Bakery.GetAny((ModelPiece)model.Shape)) is not { } mesh)
            return 0;
        var (reach, way) = (Vector3.Max(Vector3.Abs(mesh.Bounds.Min), Vector3.Abs(mesh.Bounds.Max)), model.Object.ToWorld - before);
        var metres = way.X.AsVector3().Length() * reach.X + way.Y.AsVector3().Length() * reach.Y + way.Z.AsVector3().Length() * reach.Z + way.Translation.Length();
        return metres * view.PixelsPerMetre(before.Translation);
    }

    static int LookOf(ModelView model)
    {
        var look = HashCode.Combine(model.Shape, model.Color, model.TeamColor);
        return model.Material is var coat && coat == Material.Plain ? look
            : HashCode.Combine(look, coat.Color, coat.Glow, coat.Dissolved, coat.RibOffset, coat.Soot, coat.Embers);
    }
}
