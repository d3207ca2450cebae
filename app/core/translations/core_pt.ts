<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt" sourcelanguage="es">
<context>
    <name>Dates</name>
    <message>
        <source>d &apos;de&apos; MMMM &apos;de&apos; yyyy</source>
        <translation>d &apos;de&apos; MMMM &apos;de&apos; yyyy</translation>
    </message>
</context>
<context>
    <name>FormRow</name>
    <message>
        <source>sí</source>
        <translation>sim</translation>
    </message>
    <message>
        <source>no</source>
        <translation>não</translation>
    </message>
    <message>
        <source>vacío</source>
        <translation>vazio</translation>
    </message>
    <message>
        <source>Esto cambió mientras lo editabas, y ahora dice:
%1
Guardá de nuevo para dejar lo tuyo.</source>
        <translation>Isto mudou enquanto você editava, e agora diz:
%1
Salve de novo para manter o seu.</translation>
    </message>
    <message>
        <source>Esto cambió mientras lo mirabas, y ahora dice:
%1
Revisalo y confirmá de nuevo.</source>
        <translation>Isto mudou enquanto você olhava, e agora diz:
%1
Confira e confirme de novo.</translation>
    </message>
    <message>
        <source>%1 (ya no está)</source>
        <translation>%1 (não está mais)</translation>
    </message>
</context>
<context>
    <name>Money</name>
    <message>
        <source>No se entiende: escribilo como %1, con dos decimales como mucho.</source>
        <translation>Não está claro: escreva como %1, com no máximo duas casas decimais.</translation>
    </message>
    <message>
        <source>Ingresá un precio válido (≥ 0).</source>
        <translation>Informe um preço válido (≥ 0).</translation>
    </message>
</context>
<context>
    <name>States</name>
    <message>
        <source>Borrador</source>
        <translation>Rascunho</translation>
    </message>
    <message>
        <source>En revisión</source>
        <translation>Em revisão</translation>
    </message>
    <message>
        <source>Cambios pedidos</source>
        <translation>Alterações pedidas</translation>
    </message>
    <message>
        <source>Aprobado</source>
        <translation>Aprovado</translation>
    </message>
    <message>
        <source>Pendiente publicación</source>
        <translation>Publicação pendente</translation>
    </message>
    <message>
        <source>Privado</source>
        <translation>Privado</translation>
    </message>
    <message>
        <source>Publicado</source>
        <translation>Publicado</translation>
    </message>
    <message>
        <source>En el Store</source>
        <translation>Na Store</translation>
    </message>
    <message>
        <source>En catálogo</source>
        <translation>No catálogo</translation>
    </message>
    <message>
        <source>Archivado</source>
        <translation>Arquivado</translation>
    </message>
    <message>
        <source>En la papelera</source>
        <translation>Na lixeira</translation>
    </message>
    <message>
        <source>Desactivado</source>
        <translation>Desativado</translation>
    </message>
    <message>
        <source>Cambios sin enviar</source>
        <translation>Alterações não enviadas</translation>
    </message>
    <message>
        <source>Cambios en revisión</source>
        <translation>Alterações em revisão</translation>
    </message>
    <message>
        <source>Enviado · esperando respuesta</source>
        <translation>Enviado · aguardando resposta</translation>
    </message>
    <message>
        <source>Institucional</source>
        <translation>Institucional</translation>
    </message>
    <message>
        <source>Cesión</source>
        <translation>Cessão</translation>
    </message>
    <message>
        <source>Préstamo</source>
        <translation>Empréstimo</translation>
    </message>
    <message>
        <source>Pendiente de pago</source>
        <translation>Pagamento pendente</translation>
    </message>
    <message>
        <source>Pago reportado</source>
        <translation>Pagamento informado</translation>
    </message>
    <message>
        <source>Pagada</source>
        <translation>Pago</translation>
    </message>
    <message>
        <source>Vencida</source>
        <translation>Vencido</translation>
    </message>
    <message>
        <source>Cancelada</source>
        <translation>Cancelada</translation>
    </message>
    <message>
        <source>Devuelta</source>
        <translation>Reembolsado</translation>
    </message>
    <message>
        <source>Aceptado</source>
        <translation>Aceito</translation>
    </message>
    <message>
        <source>Rechazado</source>
        <translation>Recusado</translation>
    </message>
    <message>
        <source>Esperando comprobante</source>
        <translation>Aguardando comprovante</translation>
    </message>
    <message>
        <source>Comprobante en revisión</source>
        <translation>Comprovante em revisão</translation>
    </message>
    <message>
        <source>Activo</source>
        <translation>Ativo</translation>
    </message>
    <message>
        <source>Suspendido</source>
        <translation>Suspenso</translation>
    </message>
    <message>
        <source>Vencido</source>
        <translation>Vencido</translation>
    </message>
    <message>
        <source>Dado de baja</source>
        <translation>Removido</translation>
    </message>
    <message>
        <source>No activo</source>
        <translation>Inativo</translation>
    </message>
    <message>
        <source>Invitado</source>
        <translation>Convidado</translation>
    </message>
    <message>
        <source>Invitación vencida</source>
        <translation>Convite vencido</translation>
    </message>
    <message>
        <source>Registrado</source>
        <translation>Registrado</translation>
    </message>
    <message>
        <source>Sin cuenta</source>
        <translation>Sem conta</translation>
    </message>
    <message>
        <source>Pendiente</source>
        <translation>Pendente</translation>
    </message>
    <message>
        <source>Aprobada</source>
        <translation>Aprovada</translation>
    </message>
    <message>
        <source>Rechazada</source>
        <translation>Recusada</translation>
    </message>
    <message>
        <source>Disponible</source>
        <translation>Disponível</translation>
    </message>
    <message>
        <source>Reservado</source>
        <translation>Reservado</translation>
    </message>
    <message>
        <source>Completado</source>
        <translation>Concluído</translation>
    </message>
    <message>
        <source>Quedan trabajos prácticos por aprobar</source>
        <translation>Ainda há trabalhos práticos por aprovar</translation>
    </message>
    <message>
        <source>Sin entregar</source>
        <translation>Não entregue</translation>
    </message>
    <message>
        <source>Entregado</source>
        <translation>Entregue</translation>
    </message>
    <message>
        <source>Desaprobado</source>
        <translation>Reprovado</translation>
    </message>
    <message>
        <source>A corregir</source>
        <translation>A corrigir</translation>
    </message>
    <message>
        <source>Devuelto</source>
        <translation>Devolvido</translation>
    </message>
    <message>
        <source>Para admitir</source>
        <translation>Para admitir</translation>
    </message>
    <message>
        <source>Para calificar</source>
        <translation>Para avaliar</translation>
    </message>
    <message>
        <source>No aceptado</source>
        <translation>Não aceito</translation>
    </message>
    <message>
        <source>En curso</source>
        <translation>Em andamento</translation>
    </message>
    <message>
        <source>No completado</source>
        <translation>Não concluído</translation>
    </message>
    <message>
        <source>No aprobado</source>
        <translation>Não aprovado</translation>
    </message>
    <message>
        <source>Abierta</source>
        <translation>Aberta</translation>
    </message>
    <message>
        <source>Sin respuesta</source>
        <translation>Sem resposta</translation>
    </message>
    <message>
        <source>Respondida</source>
        <translation>Respondida</translation>
    </message>
    <message>
        <source>Resuelta</source>
        <translation>Resolvida</translation>
    </message>
    <message>
        <source>Cerrada</source>
        <translation>Encerrada</translation>
    </message>
    <message>
        <source>Esperando respuesta</source>
        <translation>Aguardando resposta</translation>
    </message>
    <message>
        <source>Respondido</source>
        <translation>Respondido</translation>
    </message>
    <message>
        <source>Cerrado</source>
        <translation>Fechado</translation>
    </message>
    <message>
        <source>Sin responder</source>
        <translation>Sem resposta</translation>
    </message>
    <message>
        <source>Esperando al alumno</source>
        <translation>Aguardando o aluno</translation>
    </message>
    <message>
        <source>Emitido</source>
        <translation>Emitido</translation>
    </message>
    <message>
        <source>Revocado</source>
        <translation>Revogado</translation>
    </message>
    <message>
        <source>Verificada</source>
        <translation>Verificada</translation>
    </message>
    <message>
        <source>No verificada</source>
        <translation>Não verificada</translation>
    </message>
    <message>
        <source>Verificado</source>
        <translation>Verificado</translation>
    </message>
    <message>
        <source>No verificado</source>
        <translation>Não verificado</translation>
    </message>
    <message>
        <source>Activa</source>
        <translation>Ativa</translation>
    </message>
    <message>
        <source>Suspendida</source>
        <translation>Suspensa</translation>
    </message>
    <message>
        <source>Inactivo</source>
        <translation>Inativo</translation>
    </message>
    <message>
        <source>Al día</source>
        <translation>Em dia</translation>
    </message>
    <message>
        <source>En prueba</source>
        <translation>Em teste</translation>
    </message>
    <message>
        <source>Pago vencido</source>
        <translation>Pagamento vencido</translation>
    </message>
    <message>
        <source>Sin pagar</source>
        <translation>Não pago</translation>
    </message>
    <message>
        <source>En cola</source>
        <translation>Na fila</translation>
    </message>
    <message>
        <source>Subiendo…</source>
        <translation>Enviando…</translation>
    </message>
    <message>
        <source>Conectando con servidor…</source>
        <translation>Conectando ao servidor…</translation>
    </message>
    <message>
        <source>Esperando subida</source>
        <translation>Aguardando envio</translation>
    </message>
    <message>
        <source>Procesando</source>
        <translation>Processando</translation>
    </message>
    <message>
        <source>Listo</source>
        <translation>Pronto</translation>
    </message>
    <message>
        <source>No disponible</source>
        <translation>Indisponível</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Erro</translation>
    </message>
    <message>
        <source>Conectado</source>
        <translation>Conectado</translation>
    </message>
    <message>
        <source>Sin conectar</source>
        <translation>Não conectado</translation>
    </message>
    <message>
        <source>Acceso a la formación bloqueado</source>
        <translation>Acesso à formação bloqueado</translation>
    </message>
    <message>
        <source>Quitado de la institución</source>
        <translation>Removido da instituição</translation>
    </message>
    <message>
        <source>Principal</source>
        <translation>Principal</translation>
    </message>
    <message>
        <source>Inactiva</source>
        <translation>Inativa</translation>
    </message>
    <message>
        <source>Sin acceso</source>
        <translation>Sem acesso</translation>
    </message>
    <message>
        <source>En línea</source>
        <translation>Online</translation>
    </message>
    <message>
        <source>Desplazada por otro equipo</source>
        <translation>Substituída por outro computador</translation>
    </message>
    <message>
        <source>Override</source>
        <translation>Override</translation>
    </message>
    <message>
        <source>Default · publicó</source>
        <translation>Padrão · publicou</translation>
    </message>
    <message>
        <source>Default · inicial</source>
        <translation>Padrão · inicial</translation>
    </message>
    <message>
        <source>En orden</source>
        <translation>Em ordem</translation>
    </message>
    <message>
        <source>A reparar</source>
        <translation>A reparar</translation>
    </message>
    <message>
        <source>Reparando…</source>
        <translation>Reparando…</translation>
    </message>
    <message>
        <source>Cursando</source>
        <translation>Cursando</translation>
    </message>
    <message>
        <source>Ex alumno</source>
        <translation>Ex-aluno</translation>
    </message>
    <message>
        <source>Sin empezar</source>
        <translation>Não iniciado</translation>
    </message>
    <message>
        <source>Aprobado</source>
        <comment>a grade</comment>
        <translation>Aprovado</translation>
    </message>
    <message>
        <source>Cancelada</source>
        <comment>an order</comment>
        <translation>Cancelado</translation>
    </message>
    <message>
        <source>Aceptado</source>
        <comment>a withdrawal</comment>
        <translation>Aceita</translation>
    </message>
    <message>
        <source>Rechazado</source>
        <comment>a withdrawal</comment>
        <translation>Recusada</translation>
    </message>
    <message>
        <source>Suspendida por falta de pago</source>
        <translation>Suspensa por falta de pagamento</translation>
    </message>
    <message>
        <source>Más adelante</source>
        <translation>Mais adiante</translation>
    </message>
    <message>
        <source>Pausado</source>
        <translation>Pausado</translation>
    </message>
    <message>
        <source>Pago en proceso</source>
        <translation>Pagamento em processo</translation>
    </message>
</context>
<context>
    <name>UpdateGate</name>
    <message>
        <source>No se pudo descargar la actualización. Probá de nuevo.</source>
        <translation>Não foi possível baixar a atualização. Tente de novo.</translation>
    </message>
    <message>
        <source>No se pudo comprobar quién firmó la actualización, así que no se instaló.</source>
        <translation>Não foi possível verificar quem assinou a atualização, por isso ela não foi instalada.</translation>
    </message>
    <message>
        <source>No se pudo abrir el instalador de la actualización.</source>
        <translation>Não foi possível abrir o instalador da atualização.</translation>
    </message>
</context>
</TS>
