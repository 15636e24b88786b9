namespace Engine.Effects;

/// <summary>The particles of one maker. None of them is stored: each is worked out anew from its emission and its age.</summary>
sealed class Swarm(Particles maker) : Trace(maker)
{
    /// <summary>Shares of a whole that fill it evenly, however many one takes: particles fly everywhere, and nowhere in heaps.</summary>
    const float EvenTurn = 0.6180340f, EvenHeight = 0.7548777f;

    /// <summary>A crowd may be thinned out on slow machines, a few never.</summary>
    const int Crowd = 6;

    /// <summary>The speed that is left after a bounce.</summary>
    const float Bounce = 0.35f;

    /// <summary>Where one metre of rising leads: the wind blows away from the usual camera, to the right.</summary>
    static readonly Vector3 Lift = new(0.42f, 1, 0.24f);

    [field: ThreadStatic] static int Seeds { get; set; }

    readonly Queue<Emission> emissions = new();
    readonly int seed = ++Seeds;

    public ParticleRecipe Recipe { get; set; } = ParticleRecipe.Usual;

    /// <summary>Where the maker is now, for what moves with it.</summary>
    public (Vector3 Place, Quaternion Turn) Anchor { get; set; }

    /// <summary>The height at which particles end, such as the top of the water for bubbles.</summary>
    public float Ceiling { get; set; } = float.PositiveInfinity;

    public void Add(in Emission emission)
    {
        DropOld();
        emissions.Enqueue(emission);
        Show();
    }

    public override void Clear() => emissions.Clear();

    /// <summary>How many particles live now.</summary>
    public int Count()
    {
        var count = 0;
        foreach (var emission in emissions)
            for (var i = 0; i < emission.Count; i++)
                if (Settle(emission, i, out _))
                    count++;
        return count;
    }

    protected override bool Draw(EffectBatch batch)
    {
        DropOld();
        foreach (var emission in emissions)
        {
            var share = emission.Count > Crowd || Recipe.Rate + Recipe.RatePerMetre > Crowd ? batch.Density : 1;
            for (var i = 0; i < emission.Count; i++)
                if (Settle(emission, i, out var particle) && particle.Rank <= share)
                    Draw(batch, particle);
        }
        return emissions.Count > 0;
    }

    void DropOld()
    {
        while (emissions.TryPeek(out var oldest) && Time.Now > oldest.Until + Recipe.Life.To)
            emissions.Dequeue();
    }

    /// <summary>Works out where a particle is.</summary>
    /// <returns>Whether it lives.</returns>
    bool Settle(in Emission emission, int index, out Particle particle)
    {
        particle = default;
        var part = emission.PartOf(index);
        var age = (float)(Time.Now - emission.Since - (emission.Until - emission.Since) * part);
        var number = emission.First + index;
        var fate = new Fate(seed, number);
        var life = Recipe.Life.At(fate.Next());
        if (age < 0 || age >= life)
            return false;
        var (sin, cos) = MathF.SinCos(MathF.Tau * fate.Next());
        var fromMiddle = MathF.Sqrt(fate.Next());
        var room = new Vector3(sin * fromMiddle, fate.Next() * 2 - 1, cos * fromMiddle) * Recipe.Room;
        var isJet = Recipe.Jets > 0;
        var behind = isJet ? index / Recipe.Jets * Recipe.Jets / (float)emission.Count : 0;
        var heading = isJet ? Heading(emission.First + index % Recipe.Jets, 0) : Heading(number, fate.Next());
        particle = new()
        {
            Age = age,
            Aged = age / life,
            Birth = Vector3.Lerp(emission.From, emission.To, part) + Vector3.Transform(room, emission.Turn) * emission.Scale,
            Heading = Vector3.Transform(heading, emission.Turn),
            Speed = Recipe.Speed.At(fate.Next()) * (1 - 0.8f * behind) * emission.Scale,
            Rise = Recipe.Rise.At(fate.Next()) * emission.Scale,
            Size = Recipe.Size.At(fate.Next()) * (isJet ? 0.5f + 0.8f * behind : 1) * emission.Scale,
            Ground = emission.Ground,
            Scale = emission.Scale,
            Rank = fate.Next(),
            Fate = fate,
            Seed = number,
        };
        particle.Place = PlaceAt(particle, age);
        return particle.Place.Y < Ceiling && !(Recipe.IsOnWater && particle.Place.Y < particle.Ground);
    }

    /// <summary>A direction near the recipe's, as the maker sees it.</summary>
    Vector3 Heading(int number, float chance)
    {
        if (Recipe.Spread == default)
            return Recipe.Direction;
        var start = new Fate(seed, 0);
        var (sin, cos) = MathF.SinCos(MathF.Tau * (start.Next() + number * EvenTurn));
        var part = (start.Next() + number * EvenHeight + chance * 0.2f) % 1;
        var height = float.Lerp(MathF.Cos(float.DegreesToRadians(Recipe.Spread.From)), MathF.Cos(float.DegreesToRadians(Recipe.Spread.To)), part);
        var breadth = MathF.Sqrt(Math.Max(0, 1 - height * height));
        var side = Vector3.Cross(Recipe.Direction, Math.Abs(Recipe.Direction.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitZ).Normalised();
        return Recipe.Direction * height + (side * cos + Vector3.Cross(side, Recipe.Direction) * sin) * breadth;
    }

    /// <param name="ahead">Metres further on.</param>
    Vector3 PlaceAt(in Particle particle, float age, float ahead = 0)
    {
        var way = Recipe.Drag > 0 ? Slowing(age) / Recipe.Drag : age;
        var place = particle.Birth + particle.Heading * (particle.Speed * way + ahead);
        place += Lift * (particle.Rise * age);
        place.Y -= Recipe.Fall / 2 * age * age;
        if (Recipe.Fall > 0 && !Recipe.IsOnWater && place.Y < particle.Ground)
            place.Y = particle.Ground + Math.Min(particle.Ground - place.Y, 1) * Bounce;
        return Recipe.IsAttached ? Anchor.Place + Vector3.Transform(place, Anchor.Turn) : place;
    }

    /// <summary>The share of the speed that the air has taken.</summary>
    float Slowing(float age) => 1 - MathF.Exp(-Recipe.Drag * age);

    void Draw(EffectBatch batch, in Particle particle)
    {
        var (place, aged, fate) = (particle.Place, particle.Aged, particle.Fate);
        var growth = Recipe.Growth.At(Recipe.Drag > 0 ? Slowing(particle.Age) : aged);
        var size = particle.Size * growth;
        var color = Recipe.Colors[(int)(fate.Next() * Recipe.Colors.Length)].Fade(Recipe.Opacity * Visible(aged));
        switch (Recipe.Look)
        {
            case ParticleLook.Puff:
                var burnsFor = Recipe.Heat.At(fate.Next());
                var heat = burnsFor > 0 ? Math.Clamp(1.15f - particle.Age / burnsFor, 0, 1) : 0;
                batch.Puff(place, size, color, Recipe.Wear.At(aged * aged), heat, Recipe.Shine, particle.Seed, particle.Ground);
                break;
            case ParticleLook.Glow:
                batch.Light(place, size, color);
                break;
            case ParticleLook.Spark:
                batch.Band(PlaceAt(particle, Math.Max(0, particle.Age - Recipe.Tail)), place, size, color, new(-1, 1), 0.8f, Recipe.Shine);
                break;
            case ParticleLook.Flame:
                batch.Flame(place, PlaceAt(particle, particle.Age, Recipe.Length.At(fate.Next()) * particle.Scale * growth), size, color, particle.Seed);
                break;
            case ParticleLook.Ring:
                batch.Ring(place, size, Recipe.Wear.At(aged), color, Recipe.Shine);
                break;
            case ParticleLook.Bubble:
                batch.Bubble(place, size, color);
                break;
        }
    }

    float Visible(float aged) =>
        Math.Min(1, Math.Min(Recipe.FadeIn > 0 ? aged / Recipe.FadeIn : 1, Recipe.FadeOut > 0 ? (1 - aged) / Recipe.FadeOut : 1));

    struct Particle
    {
        public float Age, Aged, Speed, Rise, Size, Scale, Ground, Rank;
        public Vector3 Birth, Heading, Place;
        public Fate Fate;
        public int Seed;
    }
}
