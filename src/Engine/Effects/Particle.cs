namespace Engine.Effects;

/// <summary>One particle at this moment, worked out from the recipe, its emission and its age.</summary>
readonly struct Particle
{
    /// <summary>Shares of a whole that fill it evenly, however many one takes: particles fly everywhere, and nowhere in heaps.</summary>
    const float EvenTurn = 0.6180340f, EvenHeight = 0.7548777f;

    /// <summary>The speed that is left after a bounce.</summary>
    const float Bounce = 0.35f;

    /// <summary>Where one metre of rising leads: the wind blows away from the usual camera, to the right.</summary>
    static readonly Vector3 Lift = new(0.42f, 1, 0.24f);

    readonly ParticleRecipe recipe;
    readonly Vector3 birth, heading;
    readonly float speed, rise, scale;

    public Particle(ParticleRecipe recipe, int seed, in Emission emission, int index)
    {
        this.recipe = recipe;
        var part = emission.PartOf(index);
        Number = emission.First + index;
        Age = (float)(Time.Now - emission.Since - (emission.Until - emission.Since) * part);
        var fate = new Fate(seed, Number);
        var life = recipe.Life.At(fate.Next());
        Aged = Age / life;
        if (!IsAlive)
            return;
        scale = emission.Scale;
        Ground = emission.Ground;
        var behind = recipe.Jets > 0 ? index / recipe.Jets * recipe.Jets / (float)emission.Count : 0;
        var way = recipe.Jets > 0 ? emission.First + index % recipe.Jets : Number;
        birth = Vector3.Lerp(emission.From, emission.To, part) + Vector3.Transform(RoomOf(recipe, ref fate), emission.Turn) * scale;
        heading = Vector3.Transform(HeadingOf(recipe, seed, way), emission.Turn);
        speed = recipe.Speed.At(fate.Next()) * (1 - 0.8f * behind) * scale;
        rise = recipe.Rise.At(fate.Next()) * scale;
        Size = recipe.Size.At(fate.Next()) * (recipe.Jets > 0 ? 0.5f + 0.8f * behind : 1) * scale * Growth;
        Rank = fate.Next();
        Fate = fate;
    }

    /// <summary>Each of a maker has its own.</summary>
    public int Number { get; }

    /// <summary>Seconds.</summary>
    public float Age { get; }

    /// <summary>The share of its life that is over.</summary>
    public float Aged { get; }

    /// <summary>Metres.</summary>
    public float Size { get; }

    /// <summary>The height of the ground below.</summary>
    public float Ground { get; }

    /// <summary>From 0, the last that a slow machine leaves out, to 1.</summary>
    public float Rank { get; }

    /// <summary>What else chance decides.</summary>
    public Fate Fate { get; }

    public bool IsAlive => Aged is >= 0 and < 1;

    /// <summary>The length of a flame, in metres.</summary>
    public float LengthFrom(float chance) => recipe.Length.At(chance) * scale * Growth;

    /// <summary>Where it is at some age, as its maker measures if it moves with that.</summary>
    /// <param name="ahead">Metres further on.</param>
    public Vector3 PlaceAt(float age, float ahead = 0)
    {
        var way = recipe.Drag > 0 ? SlowedAt(age) / recipe.Drag : age;
        var place = birth + heading * (speed * way + ahead) + Lift * (rise * age);
        place.Y -= recipe.Fall / 2 * age * age;
        if (recipe.Fall > 0 && !recipe.IsOnWater && place.Y < Ground)
            place.Y = Ground + Math.Min(Ground - place.Y, 1) * Bounce;
        return place;
    }

    float Growth => recipe.Growth.At(recipe.Drag > 0 ? SlowedAt(Age) : Aged);

    /// <summary>The share of the speed that the air has taken.</summary>
    float SlowedAt(float age) => 1 - MathF.Exp(-recipe.Drag * age);

    static Vector3 RoomOf(ParticleRecipe recipe, ref Fate fate)
    {
        if (recipe.Room == default)
            return default;
        var (sin, cos) = MathF.SinCos(MathF.Tau * fate.Next());
        var fromMiddle = MathF.Sqrt(fate.Next());
        return new Vector3(sin * fromMiddle, fate.Next() * 2 - 1, cos * fromMiddle) * recipe.Room;
    }

    /// <summary>One of the directions that the recipe allows, as the maker sees it.</summary>
    static Vector3 HeadingOf(ParticleRecipe recipe, int seed, int number)
    {
        if (recipe.Spread == default)
            return recipe.Direction;
        var start = new Fate(seed, 0);
        var (sin, cos) = MathF.SinCos(MathF.Tau * (start.Next() + number * EvenTurn));
        var part = (start.Next() + number * EvenHeight) % 1;
        var height = float.Lerp(MathF.Cos(float.DegreesToRadians(recipe.Spread.From)), MathF.Cos(float.DegreesToRadians(recipe.Spread.To)), part);
        var side = Vector3.Cross(recipe.Direction, Math.Abs(recipe.Direction.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitZ).Normalised();
        return recipe.Direction * height + (side * cos + Vector3.Cross(side, recipe.Direction) * sin) * MathF.Sqrt(Math.Max(0, 1 - height * height));
    }
}
