/*
 * Queues the emissions of one maker and works out each particle from recipe, seed, emission and
 * index when it counts or draws. Particles.Advance sets Anchor before it calls Add, which queues
 * an emission and enters the swarm in the list of Trace. Trace calls Draw from there until no
 * emission remains; the next Add enters it again. As nothing is stored per particle, a new Recipe
 * also changes those already flying.
 */
namespace Engine.Effects;

/// <summary>The particles of one maker. None of them is stored: each is worked out anew whenever somebody looks.</summary>
sealed class Swarm(Particles maker) : Trace(maker)
{
    /// <summary>A crowd may be thinned out on slow machines, a few never.</summary>
    const int Crowd = 6;

    [ThreadStatic] static int seeds;

    readonly Queue<Emission> emissions = new();
    /// <summary>
    /// Must stay the same for the life of the swarm, or its particles would jump to other ways.
    /// </summary>
    readonly int seed = ++seeds;

    public ParticleRecipe Recipe { get; set; } = ParticleRecipe.Usual;

    /// <summary>Where the maker is now, for what moves with it.</summary>
    public (Vector3 Place, Quaternion Turn) Anchor { get; set; }

    /// <summary>The height at which particles end, such as the top of the water for bubbles.</summary>
    public float Ceiling { get; set; } = float.PositiveInfinity;

    /// <summary>How many particles live now.</summary>
    public int Count
    {
        get
        {
            var count = 0;
            foreach (var emission in emissions)
                for (var i = 0; i < emission.Count; i++)
                    if (IsThere(new(Recipe, seed, emission, i), out _))
                        count++;
            return count;
        }
    }

    public void Add(in Emission emission)
    {
        DropOld();
        emissions.Enqueue(emission);
        Show();
    }

    public override void Clear() => emissions.Clear();

    protected override bool Draw(EffectBatch batch)
    {
        DropOld();
        foreach (var emission in emissions)
        {
            // A share of 1 leaves nobody out. The rate counts too, because a stream of 30 a second
            // may add one particle per emission and still be a crowd.
            var share = emission.Count > Crowd || Recipe.Rate + Recipe.RatePerMetre > Crowd ? batch.Density : 1;
            for (var i = 0; i < emission.Count; i++)
                if (new Particle(Recipe, seed, emission, i) is { IsAlive: true } particle && particle.Rank <= share && IsThere(particle, out var place))
                    Draw(batch, particle, place);
        }
        return emissions.Count > 0;
    }

    void DropOld()
    {
        // An emission with Until 10 and lives of up to 2 seconds goes after 12. Only the front is
        // looked at, so emissions must be added in order of time.
        while (emissions.TryPeek(out var oldest) && Time.Now > oldest.Until + Recipe.Life.To)
            emissions.Dequeue();
    }

    bool IsThere(in Particle particle, out Vector3 place)
    {
        place = particle.IsAlive ? InWorld(particle.PlaceAt(particle.Age)) : default;
        return particle.IsAlive && place.Y < Ceiling && !(Recipe.IsOnWater && place.Y < particle.Ground);
    }

    /// <summary>
    /// Attached emissions start at zero without a turn, so the anchor is applied here; others are
    /// in the world already.
    /// </summary>
    Vector3 InWorld(Vector3 place) => Recipe.IsAttached ? Anchor.Place + Vector3.Transform(place, Anchor.Turn) : place;

    void Draw(EffectBatch batch, in Particle particle, Vector3 place)
    {
        var (size, aged, fate) = (particle.Size, particle.Aged, particle.Fate);
        var color = Recipe.Colors[(int)(fate.Next() * Recipe.Colors.Length)].Fade(Recipe.Opacity * VisibleAt(aged));
        switch (Recipe.Look)
        {
            case ParticleLook.Puff:
                var burnsFor = Recipe.Heat.At(fate.Next());
                // With burnsFor 2 the heat is 1 up to age 0.3 and reaches 0 at 2.3.
                var heat = burnsFor > 0 ? Math.Clamp(1.15f - particle.Age / burnsFor, 0, 1) : 0;
                batch.Puff(place, size, color, Recipe.Wear.At(aged * aged), heat, Recipe.Shine, particle.Number, particle.Ground);
                break;
            case ParticleLook.Glow:
                batch.Light(place, size, color);
                break;
            case ParticleLook.Spark:
                // Held at 0, so that the tail of a young spark does not reach back beyond its
                // birth.
                var tail = InWorld(particle.PlaceAt(Math.Max(0, particle.Age - Recipe.Tail)));
                batch.Band(tail, place, size, color, new(-1, 1), 0.8f, Recipe.Shine);
                break;
            case ParticleLook.Flame:
                var tip = InWorld(particle.PlaceAt(particle.Age, ahead: particle.LengthFrom(fate.Next())));
                batch.Flame(place, tip, size, color, Recipe.Shine, particle.Number);
                break;
            case ParticleLook.Ring:
                batch.Ring(place, size, Recipe.Wear.At(aged), color, Recipe.Shine);
                break;
            case ParticleLook.Bubble:
                batch.Bubble(place, size, color);
                break;
        }
    }

    /// <summary>
    /// The weaker of both fades counts: with FadeOut 0.45, at 0.775 of its life, 0.225 / 0.45
    /// leaves half.
    /// </summary>
    float VisibleAt(float aged) =>
        Math.Min(1, Math.Min(Recipe.FadeIn > 0 ? aged / Recipe.FadeIn : 1, Recipe.FadeOut > 0 ? (1 - aged) / Recipe.FadeOut : 1));
}
