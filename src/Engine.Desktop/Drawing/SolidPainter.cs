namespace Engine.Desktop.Drawing;

/// <summary>Draws all model views: what is merged, what moves, and what is seen through.</summary>
sealed class SolidPainter(Lighting lighting, MeshStore meshes) : IDisposable
{
    /// <summary>Far below all scenes. Something is always drawn there in the light of lamps, so that its shader is ready when a shell bursts.</summary>
    static readonly Matrix4x4 Nowhere = Matrix4x4.CreateTranslation(0, -10_000, 0);

    /// <summary>Metres. The corners of what is larger may lie too far apart for light and haze, unless it has a thousand triangles.</summary>
    const float MostAtCorners = 10;

    /// <summary>Metres. What is larger, such as a great toy, can hide a tank as walls do.</summary>
    const float Great = 5;

    readonly Scenery scenery = new();
    readonly List<ModelView> movers = [];
    readonly MoverBatches great = new(), small = new();
    readonly SeeThrough seeThrough = new();
    readonly HiddenPainter hidden = new();

    readonly LitShader sceneryShader = new("solid.vert", "solid.frag", "SCENERY", "NO_LAMPS");
    readonly LitShader litSceneryShader = new("solid.vert", "solid.frag", "SCENERY");
    readonly LitShader simpleScenery = new("scenery.vert", "scenery.frag", "NO_LAMPS"), litSimpleScenery = new("scenery.vert", "scenery.frag"); // for low quality
    readonly LitShader plainShader = new("solid.vert", "solid.frag", "NO_LAMPS"), litShader = new("solid.vert", "solid.frag");
    readonly LitShader farShader = new("scenery.vert", "scenery.frag", "THINGS", "NO_LAMPS"), litFarShader = new("scenery.vert", "scenery.frag", "THINGS"); // for low quality
    readonly LitShader specialShader = new("solid.vert", "solid.frag", "SPECIAL");
    readonly ShaderProgram sceneryShadow = new("shadow.vert", ShaderCode.Read("shadow.vert", "SCENERY"), ShaderCode.Read("shadow.frag"));
    readonly ShaderProgram moverShadow = new("shadow.vert", ShaderCode.Read("shadow.vert"), ShaderCode.Read("shadow.frag"));

    /// <summary>Looks through what is there in this frame, before any camera draws.</summary>
    public void Advance(Quality quality)
    {
        movers.Clear();
        foreach (var view in ModelView.All)
            if (view.Color.A < 1 || view.Material is not { Color.A: 1, IsSpecial: false })
                movers.Add(view);
            else if (meshes.Find(view.Shape, quality == Quality.Low ? 2 : 1) is { } mesh // else scenery would also be made as finely as a tank
                && !(mesh.IsScenery && scenery.Take(view, mesh)))
                movers.Add(view);
        scenery.Advance();
    }

    /// <inheritdoc cref="Renderer.LookAhead"/>
    public void LookAhead(Quality quality)
    {
        specialShader.For(quality);
        hidden.LookAhead();
    }

    /// <summary>Draws all that casts shadows into a map.</summary>
    public void DrawShadows(in View view, ShadowMap map)
    {
        var frustum = new Frustum(map.ToMap);
        if (map.BeginStill(view.Only == null ? scenery.Version : 0) && view.Only == null)
        {
            sceneryShadow.Use();
            sceneryShadow.Set("toClip", map.ToMap);
            scenery.DrawShadows(frustum, view.Layers);
        }
        map.BeginMoving();
        Collect(view, frustum, isShadow: true);
        moverShadow.Use();
        moverShadow.Set("toClip", map.ToMap);
        small.Plain.Draw();
    }

    /// <summary>Draws all that hides what is behind it.</summary>
    public void Draw(in View view)
    {
        var frustum = new Frustum(view.ToClip);
        if (view.Only == null)
        {
            scenery.Sift(view);
            var isSimple = view.Quality == Quality.Low;
            lighting.Use(isSimple ? litSimpleScenery : litSceneryShader, view);
            scenery.Draw(lighting.Lamps, areLit: true);
            lighting.Use(isSimple ? simpleScenery : sceneryShader, view);
            scenery.Draw(lighting.Lamps, areLit: false);
        }
        Collect(view, frustum, isShadow: false);
        Draw(great, view);
        hidden.Draw(view);
        Draw(small, view);
    }

    /// <summary>Draws what is left of the last view: that through which one sees the rest.</summary>
    public void DrawSeeThrough(in View view)
    {
        if (seeThrough.IsEmpty)
            return;
        lighting.Use(seeThrough.IsSpecial ? specialShader : litShader, view);
        seeThrough.Draw();
    }

    public void Dispose()
    {
        foreach (IDisposable part in new IDisposable[] { scenery, great, small, seeThrough, hidden, sceneryShader, litSceneryShader, simpleScenery,
            litSimpleScenery, plainShader, litShader, farShader, litFarShader, specialShader, sceneryShadow, moverShadow })
            part.Dispose();
    }

    void Draw(MoverBatches movers, in View view)
    {
        Draw(movers.Lit, litShader, view);
        Draw(movers.Plain, plainShader, view);
        Draw(movers.LitFar, litFarShader, view);
        Draw(movers.Far, farShader, view);
        Draw(movers.Special, specialShader, view);
    }

    void Draw(Batches things, LitShader shader, in View view)
    {
        if (things.IsEmpty)
            return;
        lighting.Use(shader, view);
        things.Draw();
    }

    void Collect(in View view, in Frustum frustum, bool isShadow)
    {
        if (view.Only == null)
            foreach (var mover in movers)
                Collect(mover, view, frustum, isShadow);
        else
            foreach (var any in ModelView.All)
                Collect(any, view, frustum, isShadow);
    }

    void Collect(ModelView model, in View view, in Frustum frustum, bool isShadow)
    {
        var alpha = model.Color.A * model.Material.Color.A;
        if (!view.Shows(model.Object) || alpha <= 0 || model.Material.Dissolved >= 1
            || isShadow && (!model.CastsShadow || alpha < 0.5f || model.Material.Dissolved > 0.5f))
            return;
        var place = model.Object.ToWorld;
        var detail = Detail(view, place.Translation);
        if (meshes.Find(model.Shape, detail) is not { Indices.Length: > 0 } mesh || mesh.Bounds.In(place) is var room && !frustum.Sees(room))
            return;
        if (model.HiddenColor is { } color && !isShadow)
            hidden.Add(meshes.Get(mesh), place, color);
        var instance = Instance.Of(model, place, mesh.IsScenery);
        var size = room.Size.Length();
        var movers = size > Great && model.HiddenColor == null ? great : small;
        var (inDaylight, inLampLight) = view.Quality == Quality.Low && detail == 2 && (size < MostAtCorners || mesh.Indices.Length >= 3000) ? (movers.Far, movers.LitFar) : (movers.Plain, movers.Lit);
        if (alpha < 1 && !isShadow)
            seeThrough.Add(Vector3.DistanceSquared(view.Eye, place.Translation), meshes.Get(mesh), instance, model.Material.IsSpecial);
        else
            (isShadow ? small.Plain : model.Material.IsSpecial ? movers.Special : lighting.Lamps.Reach(room) ? inLampLight : inDaylight).Add(meshes.Get(mesh), instance);
        if (inLampLight.IsEmpty && movers == small && !isShadow)
            inLampLight.Add(meshes.Get(mesh), Instance.At(Nowhere));
        if (hidden.IsUntried && !isShadow)
            hidden.Add(meshes.Get(mesh), Nowhere, Color.White);
    }

    /// <summary>The coarsest triangles in which nobody would notice a difference.</summary>
    static int Detail(in View view, Vector3 place) => (view.PixelsPerMetre(place), view.Quality) switch
    {
        ( < 28, _) => 2,
        ( < 110, Quality.Low) => 2,
        ( < 110, _) or (_, Quality.Low) => 1,
        _ => 0,
    };
}
