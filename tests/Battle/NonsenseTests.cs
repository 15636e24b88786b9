/*
 * Floods a running battle with orders whose arguments are valid in type but random in value. For
 * each tank template the test makes the tank the driver's own, then lets the driver call methods
 * marked with CommandAttribute for 60 frames. OrdersOf finds these methods by reflection, and Make
 * builds their arguments, going down into structs field by field and to MakePayload for payloads.
 * All draws come from one Random, so their order is part of what the test does.
 */
using System.Reflection;
using Game.Combat.Frames;
using Tests.Net;

namespace Tests.Battle;

/// <summary>Well-formed orders without any sense, from a driver who has taken his game apart. See HostileTests for those that are not even well-formed.</summary>
public class NonsenseTests
{
    /// <summary>
    /// Finite values only: zero, signs, a fraction, very large and very small ones.
    /// </summary>
    static readonly float[] Numbers = [0, 1, -1, 0.5f, 8, -100, 1e9f, -1e9f, float.Epsilon];
    static readonly int[] Counts = [0, 1, -1, 2, 50, 100_000, int.MaxValue, int.MinValue];
    static readonly Type[] Records = [.. typeof(NetFrame).Assembly.GetTypes().Where(type => type.IsValueType && type.IsDefined(typeof(WireAttribute)))];
    /// <summary>
    /// Single also guards the choice: it throws if there is no generic Payload.Of, or more than
    /// one.
    /// </summary>
    static readonly MethodInfo Pack = typeof(Payload).GetMethods().Single(method => method is { Name: nameof(Payload.Of), IsGenericMethod: true });

    /// <summary>
    /// The fixed seed repeats the same draws in each run. An added draw or a changed order shifts
    /// those that follow.
    /// </summary>
    readonly Random random = new(1);

    /// <summary>Any error in the server's log fails it.</summary>
    [GameTest]
    public void Nothing_that_a_driver_says_breaks_the_battle()
    {
        using var battle = new TestBattle("ProvingGround");
        var driver = battle.Join();
        battle.Frames(250);
        var orders = new HashSet<string>();
        foreach (var path in Template.PathsFrom("0Tanks/").Order())
        {
            var tank = Template.Make(path, at: new(0, 1, 0));
            Network.SetPlayer(Network.Clients[0], tank);
            for (var i = 0; i < 60; i++)
            {
                driver.Do(() =>
                {
                    // The driver may not have received the new tank yet; then there are no parts
                    // and the frame passes without orders. Otherwise each order has a chance of
                    // one in three.
                    foreach (var part in Network.LocalPlayer?.Parts ?? [])
                        foreach (var order in OrdersOf(part.GetType()).Where(_ => random.Next(3) == 0))
                        {
                            order.Invoke(part, [.. order.GetParameters().Select(parameter => Make(parameter.ParameterType))]);
                            orders.Add(order.Name);
                        }
                });
                battle.Frames();
            }
            tank.Destroy();
        }
        // Guards against an empty success: if reflection found no orders, nothing could break.
        Assert.That(orders, Is.SupersetOf(new[] { "CmdFireAt", "CmdAddMovement", "CmdTurretSpecialCommand" }));
        Assert.That(Network.Clients, Has.Count.EqualTo(1));
    }

    /// <summary>
    /// Collects from the base type down. DeclaredOnly leaves inherited methods to the call for
    /// their own type, and a null type ends the recursion.
    /// </summary>
    static IEnumerable<MethodInfo> OrdersOf(Type? type) => type == null ? [] : OrdersOf(type.BaseType).Concat(
        type.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly).Where(method => method.IsDefined(typeof(CommandAttribute))));

    object? Make(Type type)
    {
        if (type == typeof(float))
            return Numbers[random.Next(Numbers.Length)];
        // Half of the whole numbers are extremes; the others lie from 5 before to 4 after the
        // current frame, as the upper bound is exclusive, and so can pass for plausible frame
        // numbers.
        if (type == typeof(int))
            return random.Next(2) == 0 ? Counts[random.Next(Counts.Length)] : NetFrame.CurrentFrame + random.Next(-5, 5);
        if (type == typeof(Payload))
            return MakePayload();
        if (type.IsPrimitive)
            return Convert.ChangeType(random.Next(100), type);
        if (type.IsEnum)
            return Enum.GetValues(type) is var values ? values.GetValue(random.Next(values.Length)) : null;
        if (!type.IsValueType)
            return null;
        // Stays boxed as an object while SetValue fills it; with a typed struct each call would
        // change only a copy.
        var made = Activator.CreateInstance(type)!;
        foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
            field.SetValue(made, Make(field.FieldType));
        return made;
    }

    /// <summary>Noise, or some record of the game: for the part that gets it, it may be the right one.</summary>
    Payload MakePayload()
    {
        var noise = new byte[random.Next(Payload.Room)];
        random.NextBytes(noise);
        var record = Records[random.Next(Records.Length)];
        try
        {
            // Noise is chosen once in three times. Otherwise a record type is picked and filled by
            // Make, and Pack is closed over that type.
            return random.Next(3) == 0 ? Payload.Of(noise) : (Payload)Pack.MakeGenericMethod(record).Invoke(null, [Make(record)])!;
        }
        catch (TargetInvocationException) // it is too long for one
        {
            return default;
        }
    }
}
