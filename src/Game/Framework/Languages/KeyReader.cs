/*
 * Steps through the IL of a method with a model of the evaluation stack, to learn which literal
 * strings can reach a parameter or property marked as a key. In makes one reader for each method,
 * and Read walks the bytes once, from front to back. At each instruction Arrive merges the stacks
 * that earlier jumps left for this offset, Follow changes the stack, and Leave saves it for a
 * jump's target. Call takes the arguments off and records the uses. Stack, locals and arrivals
 * belong to a single pass, so a reader can't be used twice.
 */
using System.Reflection;
using System.Reflection.Emit;

namespace Game.Framework.Languages;

/// <summary>
/// Finds the keys of texts that are written in a method, by following its compiled code step by step: which words lie on the stack when something takes a
/// <see cref="TextKeyAttribute">key</see>. Keys that are put together or come from elsewhere are not found.
/// </summary>
sealed class KeyReader(MethodBase method)
{
    static readonly IReadOnlyDictionary<short, OpCode> Codes = typeof(OpCodes).GetFields(BindingFlags.Public | BindingFlags.Static)
        .Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => code.Value);

    /// <summary>
    /// Stands for a thing of which nothing is known. It must still be pushed, since the depth of
    /// the stack decides which argument is which.
    /// </summary>
    static readonly Value Nothing = new([], 0);

    /// <summary>
    /// By offset of the target: the stack, bottom first, as the jumps to it left it.
    /// </summary>
    readonly Dictionary<int, Value[]> arrivals = [];
    /// <summary>
    /// IsRead decides what the next store does: before a read it joins the values, after one it
    /// replaces them.
    /// </summary>
    readonly Dictionary<int, (Value Value, bool IsRead)> locals = [];
    readonly List<KeyUse> found = [];
    List<Value> stack = [];

    /// <summary>What is known of a thing on the stack.</summary>
    /// <param name="Words">All texts that it can be.</param>
    /// <param name="Number">Itself, or the length of an array.</param>
    sealed record Value(string[] Words, int Number);

    const BindingFlags Own = BindingFlags.DeclaredOnly | BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>
    /// DeclaredOnly keeps inherited methods from being read again with each derived type. GetTypes
    /// brings nested types too, and so the bodies of lambdas.
    /// </summary>
    public static IEnumerable<KeyUse> In(Assembly assembly) =>
        from type in assembly.GetTypes()
        from method in type.GetMembers(Own).OfType<MethodBase>()
        from use in new KeyReader(method).Read()
        select use;

    List<KeyUse> Read()
    {
        // Abstract and extern methods have no body and give an empty list.
        var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        for (var at = 0; at < code.Length;)
        {
            Arrive(at);
            // Codes of two bytes begin with 0xFE. The bytes are swapped for the little-endian
            // read: FE 01 becomes 0xFE01, the Value under which Codes holds ceq.
            var step = Codes[code[at] == 0xFE ? BitConverter.ToInt16([code[at + 1], code[at]]) : code[at]];
            at += step.Size;
            var size = SizeOf(step.OperandType);
            // One byte is read with its sign, as short jumps may go backwards. Operands of eight
            // bytes count as 0, for no step here uses them.
            var operand = size switch { 1 => (sbyte)code[at], 2 => BitConverter.ToInt16(code, at), 4 => BitConverter.ToInt32(code, at), _ => 0 };
            // A switch has a count and then as many offsets of four bytes: three targets take 4 +
            // 12 = 16 bytes.
            at += step.OperandType == OperandType.InlineSwitch ? size + operand * 4 : size;
            Follow(step, operand);
            // Jumps count from the next instruction, so the position has to be moved on first.
            // Follow comes before as well, to take a condition off the stack that the target will
            // see.
            if (step.OperandType is OperandType.InlineBrTarget or OperandType.ShortInlineBrTarget)
                Leave(at + operand);
            // The next instruction can't be reached from here; its stack comes only from jumps
            // that Arrive knows.
            if (step.FlowControl is FlowControl.Branch or FlowControl.Return or FlowControl.Throw)
                stack = [];
        }
        return found;
    }

    /// <summary>What lies on the stack may come from elsewhere too, as after a choice between two keys.</summary>
    void Arrive(int at)
    {
        if (!arrivals.TryGetValue(at, out var others))
            return;
        // For flag ? "a" : "b" one branch jumps with "b" saved, the other falls through with "a";
        // where they meet, the entry holds both words.
        for (var i = 0; i < others.Length; i++)
            if (i == stack.Count)
                stack.Add(others[i]);
            else
                stack[i] = Join(stack[i], others[i]);
    }

    void Leave(int to)
    {
        // Stacks of equal depth are joined, otherwise the later one replaces the earlier. It is
        // copied because the current stack goes on changing.
        if (arrivals.TryGetValue(to, out var others) && others.Length == stack.Count)
            arrivals[to] = [.. others.Zip(stack, Join)];
        else
            arrivals[to] = [.. stack];
    }

    void Follow(OpCode step, int operand)
    {
        // The test for a call leaves out ldftn, which names a method without calling it. Further
        // down, newarr keeps the popped length as the array's Number, and short forms get their
        // number from the opcode: ldc.i4.3 is 0x19 - 0x16 = 3.
        if (step.OperandType == OperandType.InlineMethod && step.FlowControl == FlowControl.Call)
            Call(method.Module.ResolveMethod(operand, method.DeclaringType?.GetGenericArguments(), method.IsGenericMethod ? method.GetGenericArguments() : null)!, step);
        else if (step == OpCodes.Dup)
            stack.Add(stack.Count > 0 ? stack[^1] : Nothing);
        else if (step == OpCodes.Ldstr)
            stack.Add(new([method.Module.ResolveString(operand)], 0));
        else if (step == OpCodes.Newarr)
            stack.Add(Pop());
        else if (step.Name!.StartsWith("ldc.i4", StringComparison.Ordinal))
            stack.Add(new([], operand + (step.Size == 1 && step.OperandType == OperandType.InlineNone ? step.Value - OpCodes.Ldc_I4_0.Value : 0)));
        else if (step.Name.StartsWith("stloc", StringComparison.Ordinal))
            Store(IndexOf(step, OpCodes.Stloc_0, operand), Pop());
        else if (step.Name.StartsWith("ldloc", StringComparison.Ordinal) && !step.Name.StartsWith("ldloca", StringComparison.Ordinal))
            stack.Add(Load(IndexOf(step, OpCodes.Ldloc_0, operand)));
        else
        {
            for (var i = CountOf(step.StackBehaviourPop); i > 0; i--)
                Pop();
            for (var i = CountOf(step.StackBehaviourPush); i > 0; i--)
                stack.Add(Nothing);
        }
    }

    void Call(MethodBase called, OpCode step)
    {
        var parameters = called.GetParameters();
        var arguments = new Value[parameters.Length];
        // The last argument lies on top, so they are taken from last to first.
        for (var i = parameters.Length - 1; i >= 0; i--)
            arguments[i] = Pop();
        // A constructor called by newobj finds no instance below its arguments.
        if (step != OpCodes.Newobj && !called.IsStatic)
            Pop();
        // For Get("coin", a, b) the compiler makes an array of length 2, so this is 2. It is 0 if
        // the length isn't known.
        var values = parameters is [.., { ParameterType.IsArray: true }] ? arguments[^1].Number : 0;
        for (var i = 0; i < parameters.Length; i++)
            if (arguments[i].Words.Length > 0 && TakesKey(called, parameters[i]))
                found.AddRange(arguments[i].Words.Select(word => new KeyUse(word, values, $"{method.DeclaringType}.{method.Name}")));
        if (step == OpCodes.Newobj || called is MethodInfo { ReturnType: var type } && type != typeof(void))
            stack.Add(Nothing);
    }

    /// <summary>A choice among many is stored in one place by all its branches, and read once they meet.</summary>
    void Store(int index, Value value) => locals[index] = (locals.TryGetValue(index, out var last) && !last.IsRead ? Join(last.Value, value) : value, false);

    Value Load(int index)
    {
        if (!locals.TryGetValue(index, out var local))
            return Nothing;
        locals[index] = (local.Value, true);
        return local.Value;
    }

    Value Pop()
    {
        // The model can be shorter than the real stack, as in a catch block, where the runtime
        // puts the exception on it.
        if (stack.Count == 0)
            return Nothing;
        var value = stack[^1];
        stack.RemoveAt(stack.Count - 1);
        return value;
    }

    /// <summary>
    /// Records compare arrays by reference, so equal words in different arrays go through Union,
    /// which drops duplicates. The Number of the first stays.
    /// </summary>
    static Value Join(Value one, Value other) => one == other ? one : new([.. one.Words.Union(other.Words)], one.Number);

    /// <summary>
    /// On a property the attribute isn't on the setter's parameter, so the property is looked up by
    /// its setter.
    /// </summary>
    static bool TakesKey(MethodBase called, ParameterInfo parameter) => parameter.IsDefined(typeof(TextKeyAttribute))
        || called.IsSpecialName
        && called.DeclaringType!.GetProperties().Any(property => property.SetMethod == called && property.IsDefined(typeof(TextKeyAttribute)));

    /// <summary>
    /// Short forms carry the index in the opcode: stloc.2 less stloc.0 is 2.
    /// </summary>
    static int IndexOf(OpCode step, OpCode first, int operand) => step.OperandType == OperandType.InlineNone ? step.Value - first.Value : operand;

    /// <summary>Such as two for Popi_popi.</summary>
    static int CountOf(StackBehaviour behaviour) =>
        behaviour is StackBehaviour.Pop0 or StackBehaviour.Push0 or StackBehaviour.Varpop or StackBehaviour.Varpush ? 0
            : behaviour.ToString().Split('_').Length;

    static int SizeOf(OperandType type) => type switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        _ => 4,
    };
}
