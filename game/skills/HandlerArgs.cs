public readonly record struct HandlerArgs(ITouchSender sender, PointerEvent eventData);
