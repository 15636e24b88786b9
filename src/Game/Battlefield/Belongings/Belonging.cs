using Game.Battlefield.Scenery;

namespace Game.Battlefield.Belongings;

/// <summary>What the people of the house have left about: beside a toy it is as large as a house. It stands on a map as a template of its own.</summary>
abstract class Belonging<TModel> : Template where TModel : Model, new()
{
    /// <summary>What tanks bump against, in metres; nothing where they never come.</summary>
    protected virtual Vector3 Size => default;

    /// <summary>See <see cref="Lively.Stand"/>.</summary>
    protected virtual Vector2? Foot => null;

    /// <summary>Where enemies would hide behind it from whoever begins beside it.</summary>
    protected virtual SceneObject[] BlindSpots => [];

    /// <summary>The piece of its model that always looks up at whoever plays, if it has one.</summary>
    protected virtual string? Head => null;

    /// <summary>What it does over and over, if it does anything.</summary>
    protected virtual Clip? Habit => null;

    /// <summary>Whether it breathes. Who looks at somebody or does something does.</summary>
    protected virtual bool IsAlive => Head != null || Habit != null;

    protected sealed override SceneObject Build(string name)
    {
        var look = IsAlive ? Lively.Stand<TModel>(foot: Foot) : Model.Of<TModel>().Stand();
        if (Head is { } head)
            look.Part(head).Add(new Onlooker { Bow = 0 });
        if (Habit is { } habit)
            look.Add(new ClipPlayer { Clips = [habit], PlaysAtOnce = true });
        var thing = new SceneObject(name) { look };
        if (Size != default)
            thing.Add(new Props.Obstacle { Size = Size });
        foreach (var spot in BlindSpots)
            thing.Add(spot);
        return thing;
    }
}
