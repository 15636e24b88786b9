namespace GameServer;

/// <summary>The arguments of an answer. A code, a number, a text or a document can be returned as it is; <c>new(ErrorCode.Success, 120)</c> has more.</summary>
/// <param name="arguments">No array: one that is answered would be taken for all of them.</param>
public sealed class Reply(params List<object> arguments)
{
    /// <summary>Says all by its number.</summary>
    public static Reply Done { get; } = new();

    /// <summary>Nobody waits for an answer, and none goes out.</summary>
    public static Reply None { get; } = new();

    /// <summary>
    /// It takes seconds: nobody is answered now. The desk remembers who has asked, tells him with <see cref="Accounts.AccountRegister.Tell(Player, ushort, Reply)"/>
    /// as soon as it knows, and forgets whoever leaves meanwhile. What must not begin before all is on disk begins in <see cref="Accounts.AccountRegister.Then"/>.
    /// </summary>
    public static Reply Later => None;

    /// <summary>A document that is the whole message, and no argument of it.</summary>
    public JsonValue? Whole { get; init; }

    public static implicit operator Reply(Enum code) => new(code);
    public static implicit operator Reply(int number) => new(number);
    public static implicit operator Reply(string text) => new(text);
    public static implicit operator Reply(JsonValue document) => new(document);

    public void SendTo(BaseConn player, ushort message)
    {
        switch (arguments)
        {
            case [] when Whole != null:
                player.SendStr(message, Whole.ToJson());
                break;
            case []:
                player.Send(message);
                break;
            case [var a0]:
                player.Send(message, a0);
                break;
            case [var a0, var a1]:
                player.Send(message, a0, a1);
                break;
            case [var a0, var a1, var a2]:
                player.Send(message, a0, a1, a2);
                break;
            case [var a0, var a1, var a2, var a3]:
                player.Send(message, a0, a1, a2, a3);
                break;
            case [var a0, var a1, var a2, var a3, var a4]:
                player.Send(message, a0, a1, a2, a3, a4);
                break;
            default:
                throw new NotSupportedException($"Message {message} has {arguments.Count} arguments.");
        }
    }
}
