using System.Reflection;
using Game.Combat;
using Game.Combat.Frames;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>
/// A client may say of any place or way in the order of a skill that it lies where nobody is. Whatever the server makes of it, nothing goes there: not on any
/// peer. All orders that have such a field are found by themselves, and so are the other commands of skills.
/// </summary>
public sealed class SkillPlaceTests
{
    /// <summary>Metres around the tank, which stands in the middle of a field, within which all stays.</summary>
    const float Farthest = 350;

    const BindingFlags Own = BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public;

    static IEnumerable<string> Types => ["T34 1034001", "T34 1034002", "T34 1034003", .. TankField.Skilled];

    [GameTest, Combinatorial]
    public void Nothing_goes_where_nobody_is([ValueSource(nameof(Types))] string type,
        [Values(3e38f, -3e38f, 1e20f, 1000, float.NaN, float.PositiveInfinity, float.NegativeInfinity)] float far)
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var driver = battle.Join();
        driver.Do(static () => Scene.Active.Add(new SceneObject("camera", at: new(0, 12, 8), turn: new(90, 0, 0)) { new Camera() }));
        var module = int.Parse(type.Split(' ').ElementAtOrDefault(1) ?? "0");
        var tank = TankField.Put(type.Split(' ')[0], before: tree => tree.Get<NetTankBody>().tankBattleData = new() { cpntID = module });
        Network.SetPlayer(Network.Clients[0], tank.Object);
        battle.Frames(20);
        foreach (var send in Commands(tank, new(far, 0, far)))
        {
            foreach (var skill in tank.Skills)
                skill.Cooldown.FinishCDImmediately();
            driver.Do(() => send(Scene.Find<NetTankBody>()!));
            for (var i = 0; i < 120; i++)
            {
                battle.Frames();
                if (i % 10 == 0)
                    Assert.That((Astray(), driver.Do(Astray)), Is.EqualTo(("", "")));
            }
        }
        GameTestAttribute.Errors.RemoveAll(static error => error.Contains("malformed Call"));
    }

    /// <summary>Each way in which a client can name that place to a skill of this tank.</summary>
    static IEnumerable<Action<NetTankBody>> Commands(NetTankBody tank, Vector3 place)
    {
        for (var i = 0; i < tank.Skills.Count; i++)
        {
            var number = i;
            var skill = tank.Skills[i].GetType();
            var aim = skill.GetMethod("Aim", Own)!;
            foreach (var field in aim.ReturnType.GetFields(Own).Where(static field => field.FieldType == typeof(Vector3)))
                yield return body =>
                {
                    var order = aim.Invoke(body.Skills[number], [Screen.Size / 2]);
                    field.SetValue(order, place);
                    body.Skills[number].Ask((Payload)typeof(SkillPlaceTests).GetMethod(nameof(Pack), BindingFlags.Static | BindingFlags.NonPublic)!
                        .MakeGenericMethod(aim.ReturnType).Invoke(null, [order])!, NetFrame.CurrentFrame);
                };
            foreach (var command in skill.GetMethods().Where(static method => method.IsDefined(typeof(CommandAttribute))))
                if (command.GetParameters() is var words && words.Any(static word => word.ParameterType == typeof(Vector3)))
                    yield return body => command.Invoke(body.Skills[number], [.. words.Select(word => word.ParameterType == typeof(Vector3) ? place
                        : word.ParameterType.IsValueType ? Activator.CreateInstance(word.ParameterType) : null)]);
        }
    }

    static Payload Pack<T>(T order) where T : struct, IWire<T> => Payload.Of(order);

    /// <summary>All things in the scene that are nowhere, or too far away.</summary>
    static string Astray() => string.Join(", ", from part in Scene.Active.FindAllBelow<Component>()
                                                let thing = part.Object
                                                where thing is not UiObject
                                                    && !(thing.Position.Length() < Farthest && MathF.Abs(thing.Rotation.Length() - 1) < 0.01f)
                                                select $"{thing.Path} {thing.Position} {thing.Rotation}");
}
