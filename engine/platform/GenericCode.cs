using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;

namespace Engine.Platform;

/// <summary>Compiles the generic methods that some assemblies call. Those with structs as type arguments often have no machine code in the libraries.</summary>
/// <param name="assemblies">Assemblies whose own generic methods are compiled for all types.</param>
internal sealed class GenericCode(params Assembly[] assemblies)
{
    private const int MaxMethods = 20_000;          // generic code can call itself with ever larger types

    /// <summary>Interface methods that loops and awaits call.</summary>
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
        byte[] code = caller.GetMethodBody()?.GetILAsByteArray() ?? [];
        Type[] ofType = caller.DeclaringType!.GetGenericArguments(), ofMethod = ArgumentsOf(caller);
        foreach ((OpCode opCode, int at, _) in Instructions.Read(code))
        {
            if (opCode.OperandType == OperandType.InlineMethod)
                Add(caller.Module.ResolveMethod(BitConverter.ToInt32(code, at), ofType, ofMethod)!);
        }
    }

    private void Add(MethodBase method)
    {
        if (method.ContainsGenericParameters || !IsMissing(method) || _known.Count == MaxMethods || !_known.Add(method))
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

    /// <summary>True for generic methods of the assemblies, and for those of a library with a struct among their type arguments.</summary>
    private bool IsMissing(MethodBase method) => assemblies.Contains(method.DeclaringType!.Assembly)
        ? method.IsGenericMethod || method.DeclaringType.IsGenericType
        : HasStruct(method.DeclaringType) || ArgumentsOf(method).Any(HasStruct);

    /// <summary>True for a struct, and for a generic type with one among its arguments.</summary>
    private static bool HasStruct(Type type) => type.IsGenericType ? type.GetGenericArguments().Any(HasStruct) : type.IsValueType;
}
