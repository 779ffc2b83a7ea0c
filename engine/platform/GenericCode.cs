using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;

namespace Engine.Platform;

/// <summary>Compiles generic library methods, such as those of lists, for the structs of some assemblies. The libraries have no machine code for these.</summary>
/// <param name="assemblies">Assemblies with the structs.</param>
internal sealed class GenericCode(params Assembly[] assemblies)
{
    private const int MaxMethods = 20_000;          // generic code can call itself with ever larger types

    private static readonly Dictionary<int, OperandType> s_operands = typeof(OpCodes).GetFields(BindingFlags.Static | BindingFlags.Public)
        .Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => (int)(ushort)code.Value, code => code.OperandType);

    /// <summary>What loops and awaits call through interfaces.</summary>
    private static readonly HashSet<string> s_interfaceCalls = ["GetEnumerator", "MoveNext", "get_Current", "Dispose", "ToArray"];

    private readonly HashSet<MethodBase> _known = [];
    private readonly Queue<MethodBase> _open = [];

    /// <summary>Compiles the generic methods that the caller needs, directly or through other generic methods.</summary>
    public void CompileFor(MethodBase caller)
    {
        FollowCalls(caller);
        while (_open.TryDequeue(out MethodBase? method))
        {
            if (method.GetMethodBody() is null)
                continue;
            Type[] arguments = [.. method.DeclaringType!.GetGenericArguments(), .. ArgumentsOf(method)];
            RuntimeHelpers.PrepareMethod(method.MethodHandle, [.. arguments.Select(argument => argument.TypeHandle)]);
            FollowCalls(method);
        }
    }

    private static Type[] ArgumentsOf(MethodBase method) => method.IsGenericMethod ? method.GetGenericArguments() : [];

    private void FollowCalls(MethodBase caller)
    {
        ReadOnlySpan<byte> code = caller.GetMethodBody()?.GetILAsByteArray();
        Type[] ofType = caller.DeclaringType!.GetGenericArguments(), ofMethod = ArgumentsOf(caller);
        while (code.Length > 0)
        {
            const int TwoBytes = 0xFE;
            int length = code[0] == TwoBytes ? 2 : 1;
            OperandType operand = s_operands[length == 2 ? (TwoBytes << 8) | code[1] : code[0]];
            code = code[length..];
            if (operand == OperandType.InlineMethod)
                Add(caller.Module.ResolveMethod(BitConverter.ToInt32(code), ofType, ofMethod)!);
            code = code[LengthOf(operand, code)..];
        }
    }

    private static int LengthOf(OperandType operand, ReadOnlySpan<byte> code) => operand switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => sizeof(int) * (1 + BitConverter.ToInt32(code)),
        _ => 4,
    };

    private void Add(MethodBase method)
    {
        if (method.ContainsGenericParameters || !(HasStruct(method.DeclaringType!) || ArgumentsOf(method).Any(HasStruct)) || _known.Count == MaxMethods || !_known.Add(method))
            return;
        _open.Enqueue(method);
        if (!method.IsConstructor)
            return;
        for (Type? type = method.DeclaringType; type is { IsGenericType: true }; type = type.BaseType)
        {
            foreach (MethodInfo called in type.GetMethods(Compiling.All).Where(called => called.IsVirtual && s_interfaceCalls.Contains(called.Name[(called.Name.LastIndexOf('.') + 1)..])))
                Add(called);
        }
    }

    /// <summary>True for a generic type with a struct of the assemblies among its arguments.</summary>
    private bool HasStruct(Type type) => type.IsGenericType ? type.GetGenericArguments().Any(HasStruct) : type.IsValueType && assemblies.Contains(type.Assembly);
}
