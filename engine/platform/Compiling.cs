using System.Linq.Expressions;
using System.Reflection;
using System.Runtime;
using System.Runtime.CompilerServices;
using Jitter2;

namespace Engine.Platform;

/// <summary>Compiles methods in advance. Otherwise the first shot of a run would compile hundreds, which is a visible delay.</summary>
public static class Compiling
{
    internal const BindingFlags All = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Compiles on another thread what the last run needed, in the same order, and records this run. The first picture appears 0.2 s earlier.</summary>
    /// <param name="folder">Folder for the record, which can be deleted at any time.</param>
    public static void RepeatLastRun(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return;         // the game only starts more slowly
        }
        ProfileOptimization.SetProfileRoot(folder);
        ProfileOptimization.StartProfile("methods");
    }

    /// <summary>Compiles all methods of the engine, the game and the physics library, and the generic ones that they call. Does not run them, so any thread may call this.</summary>
    public static void Ahead(Assembly game)
    {
        Assembly engine = typeof(Compiling).Assembly;
        MethodBase[] methods = [.. engine.GetTypes().Concat(game.GetTypes()).Concat(typeof(World).Assembly.GetTypes()).Where(type => !type.ContainsGenericParameters)
            .SelectMany(type => type.GetMethods(All).Concat<MethodBase>(type.GetConstructors(All)))
            .Where(method => !method.ContainsGenericParameters && method.GetMethodBody() is not null)];
        foreach (MethodBase method in methods)
        {
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
            if (method is MethodInfo { IsVirtual: true, IsFinal: true, IsStatic: false } implementation)
                CompileImplementation(implementation);
        }

        var generics = new GenericCode(engine, game);
        foreach (MethodBase method in methods)
            generics.CompileFor(method);
    }

    /// <summary>Compiles a method that implements one of an interface. <see cref="RuntimeHelpers.PrepareMethod(RuntimeMethodHandle)"/> does nothing for these.</summary>
    private static void CompileImplementation(MethodInfo method)
    {
        Type type = Expression.GetDelegateType([.. method.GetParameters().Select(parameter => parameter.ParameterType), method.ReturnType]);
        RuntimeHelpers.PrepareDelegate(method.CreateDelegate(type, method.DeclaringType!.IsValueType ? RuntimeHelpers.GetUninitializedObject(method.DeclaringType) : null));
    }
}
